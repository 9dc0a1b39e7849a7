import type {Subject} from '../../../services/tikuRecords';
import type {SubjectInfo} from './subjectInfo';

/** What the parts of the page know of the subject that is shown. */
export interface Shown {
  subjectID: number;
  /** The shop's exam category. */
  categoryID: number;
  examID: number;
  /** The edition; 0 until the exam's subjects are there. */
  year: number;
  subject?: Subject;
  /** 0: not bought, -1: not known yet. */
  access: number;
  isFreeTrial: boolean;
  /** Nothing until the first answers have come. */
  info?: SubjectInfo;
  isLoading: boolean;
  /** Asks again for what did not arrive. */
  reload: () => unknown;
}
