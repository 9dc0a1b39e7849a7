import {xhr} from '../utils/request/clients';
import {get, type Ids} from '../utils/request/service';
import type {Subject} from './tikuRecords';

/** The question-bank subjects of an exam category, by the year of their edition. */
export type YearSubjectMap = Record<string, Pick<Subject, 'id' | 'name' | 'shortName'>[]>;

/** The subjects of the newest edition; nothing when there is none. */
export function newestSubjects(years: YearSubjectMap = {}): YearSubjectMap[string] | undefined {
  const newest = Math.max(...Object.keys(years).map(Number).filter(Number.isFinite));
  return years[newest];
}

export const yearSubjectApi = {
  yearSubject: get<YearSubjectMap, Ids<'examType'>>(xhr, '/distribute/yearSubject', ['examType']),
};
