import {encode} from 'js-base64';

import {lastDayOf, weekOf} from '../../utils/dates/calendarDays';
import {appConfig} from '../../utils/request/appConfig';

export interface PlanFileRange {
  type: 'w' | 'm';
  start: string;
  end: string;
}
export const weekRange = (day: string): PlanFileRange => ({type: 'w', start: weekOf(day)[0], end: weekOf(day)[1]});
export const monthRange = (month: string): PlanFileRange => ({type: 'm', start: `${month}-01`, end: lastDayOf(month)});

/** The school draws a page of its site, for which it needs the student's sign-in. Nobody else may see this address. */
export function planPdfUrl({type, start, end}: PlanFileRange, token: string): string {
  const page = `${appConfig.BASE_URL}/page/studyPlan/monthStudyPlanList?start=${start}&end=${end}&type=${type}&token=${token}`;
  return `${appConfig.BASE_URL}/papi/v1/pdf/generatePDFByUrl?url=${encode(page)}&readyElementID=pageReady`;
}

/** From the beginning of a file: the school may answer with an error record in place of the PDF. */
export const isPdf = (bytes: Uint8Array): boolean => String.fromCharCode(...bytes).includes('%PDF');
/** So far from its beginning a PDF says that it is one. */
export const PDF_HEAD = 1024;

const digits = (day: string) => day.replaceAll('-', '');
export const planPdfName = ({type, start, end}: PlanFileRange): string => `${digits(start)}-${digits(end)}(${type === 'w' ? '周' : '月'}计划).pdf`;
