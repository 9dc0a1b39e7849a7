import type {StudySummary} from '../../../services/studyPlanRecords';
import {watchTime} from '../../../utils/dates/duration';
import {pictures} from '../pictures';

/** What the student did in the week, in words. */
export const weekFacts = ({overview}: StudySummary) => [
  {title: '连续学习', value: `${overview.maxContinuousNum ?? 0}天`, picture: pictures.run},
  {title: '直播课', value: watchTime(overview.liveWatchTime), picture: pictures.live},
  {title: '录播课', value: watchTime(overview.videoWatchTime), picture: pictures.video},
  {title: '作业&练习题', value: `${overview.finishedQuestionNum ?? 0}题`, picture: pictures.practice},
  {title: '试卷', value: `${overview.finishedExamMockNum ?? 0}套`, picture: pictures.paper},
];
