import {ExamType} from '../../services/examEnums';
import {appConfig} from '../../utils/request/appConfig';

/** What friends read above a shared practice or paper. */
export const SHARE_TITLE = '我在Pelimor做题呢，你也来参加吧！';

/** Where friends take the same paper. */
export const paperLink = (examID: number | undefined, subjectID: number | string | undefined, type: number): string =>
  `${appConfig.BASE_URL}/tiku/v2/wap/exam?examID=${examID}&isExam=true&subId=${subjectID}${type === ExamType.Homework ? '&practiceMode=2' : ''}`;
