/*
 * Supplies the exams that a student can prepare for and one filled-in set of answers for the plan.
 * The exams take their subject names from the question bank when the module loads, and the sample
 * reuses the junior exam and the empty week.
 */
import type {PreparationCategory, SavedApplication} from '../../src/services/studyPlanRecords.ts';
import type {StudySetting} from '../../src/services/studyPlanSettingApi.ts';
import {subjects} from '../bank/catalog.ts';
import {CATEGORY, SUBJECT} from './ids.ts';

/** What a student has answered for his plan. */
export interface Enrolment {
  exam: NonNullable<SavedApplication['preparationExamInfo']>;
  student: NonNullable<SavedApplication['studentInfo']>;
  setting: StudySetting;
}

/**
 * A number that the bank does not know gives an empty name and no error.
 */
const subject = (id: number) => ({id, name: subjects.find((each) => each.id === id)?.name ?? ''});
/** What students can prepare for. */
export const exams: PreparationCategory[] = [
  {id: CATEGORY.junior, name: '初级会计职称', shortName: '初级', children: [SUBJECT.accounting, SUBJECT.law].map(subject)},
  {
    id: CATEGORY.intermediate,
    name: '中级会计职称',
    shortName: '中级',
    children: [SUBJECT.intermediateAccounting, SUBJECT.finance, SUBJECT.economicLaw].map(subject),
  },
];
/**
 * Spread before the days that differ, since later keys win: the sample ends up with 2 + 2 + 4 = 8
 * hours.
 */
export const noHours = {monday: 0, tuesday: 0, wednesday: 0, thursday: 0, friday: 0, saturday: 0, sunday: 0};

/** The answers of a student who prepares for the junior exam. */
export const sampleEnrolment = (name: string, idCard: string): Enrolment => ({
  exam: {preparationNum: 1, accountWorkYears: 1, preparationCity: '["浙江省","杭州市"]', preparationExamSubject: exams.slice(0, 1)},
  student: {name, idCard, educationLevelID: 3},
  setting: {AlertTime: '20:00', serviceOption: 1, StudyHour: [{exam_id: CATEGORY.junior, examName: '初级会计职称', ...noHours, monday: 2, wednesday: 2, saturday: 4}]},
});
