import {xhr} from '../utils/request/clients';
import {get, type Ids} from '../utils/request/service';
import type {Subject} from './tikuRecords';

/** The question-bank subjects of an exam category, by the year of their edition. */
export type YearSubjectMap = Record<string, Pick<Subject, 'id' | 'name' | 'shortName'>[]>;

export const yearSubjectApi = {
  yearSubject: get<YearSubjectMap, Ids<'examType'>>(xhr, '/distribute/yearSubject', ['examType']),
};
