import {xhr} from '../utils/request/clients';
import {get, type Ids} from '../utils/request/service';

export interface CopyConfig {
  copyTimeStart: string;
  copyTimeEnd: string;
  questionTypeIds: number[];
}

/** When the texts of which question types may be copied. */
export const copyConfig = {
  copyConfig: get<CopyConfig | undefined, Ids<'subjectId'>>(xhr, '/question/copyConfig', ['subjectId']),
};
