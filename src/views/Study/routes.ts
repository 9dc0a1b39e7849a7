import {lazy} from 'react';

import type {Routes} from '../../utils/navigation/routes';

/** What each screen takes when it opens. */
export interface StudyScreens {
  Study: undefined;
  NewStudy: undefined;
  MakeupSchedule: undefined;
  HandoutMaterialsSelectTheClass: undefined;
  ReviewDetailPage: undefined;
  ReviewListPage: undefined;
  MyEvaluation: undefined;
  MyStudyCenter: undefined;
  QELTAMyStudyCenter: undefined;
  StudyHelpCenter: undefined;
  StudyHelpVideo: {videoId: number | string};
  MyLiveCourseList: undefined;
  StudyClassroom: {classID: number | string};
  StudyLiveCourse: undefined;
  PracticeCourse: undefined;
  StudyLink: undefined;
}

export const studyRoutes: Routes<StudyScreens> = {
  Study: {title: '个人学习', screen: lazy(() => import('./Study'))},
  NewStudy: {title: '个人学习', screen: lazy(() => import('./NewStudy'))},
  MakeupSchedule: {title: '补课安排', needDark: true},
  HandoutMaterialsSelectTheClass: {title: '选择班级', needDark: true},
  ReviewDetailPage: {title: '复习', needDark: true},
  ReviewListPage: {title: '复习', needDark: true},
  MyEvaluation: {title: '我的评价', needDark: true},
  MyStudyCenter: {title: '个人学习'},
  QELTAMyStudyCenter: {title: '我的学习'},
  StudyHelpCenter: {title: '帮助中心'},
  StudyHelpVideo: {title: '帮助视频', screen: lazy(() => import('./StudyHelpVideo'))},
  MyLiveCourseList: {title: '我的直播课程'},
  StudyClassroom: {title: '我的班级'},
  StudyLiveCourse: {title: '直播课程'},
  PracticeCourse: {title: '实训课程', needDark: true},
  StudyLink: {title: '学习链接', needDark: true},
};
