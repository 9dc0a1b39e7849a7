/*
 * Lists what each Study screen takes when it opens and, under the same names, the title and loader
 * with which it is registered. A screen stands in both halves: the interface types its parameters,
 * the table says where its code comes from.
 */
import type {Routes} from '../../navigation/routes';
import type {PracticeCourseInfo} from '../../services/classRecords';

/** Classes and what belongs to them: what each screen takes when it opens. */
export interface StudyScreens {
  /** Of a class, or with `isNewStudy` of a category and subject. */
  MakeupSchedule: {classroom_id: number | string; isNewStudy?: boolean; exam_type_id?: number; subject_id?: number};
  /** `origin`: 1 handouts, 2 lives and replays. */
  HandoutMaterialsSelectTheClass: {origin: 1 | 2; tabActive?: number; exam_type: number; subject_id: number};
  ReviewDetailPage: {id: number; cat_id: number; date_str: string};
  /** `fromNative` 1: back leads to the host's learning report. */
  ReviewListPage: {fromNative?: number} | undefined;
  /**
   * Undefined means that the screen takes no parameters at all.
   */
  MyEvaluation: undefined;
  /**
   * Both the whole object and the index in it may be left out, so the screen has to cope with
   * either.
   */
  MyStudyCenter: {index?: number} | undefined;
  /** `index`: 0 recent study, 1 courses, 2 classes. */
  QELTAMyStudyCenter: {index?: number} | undefined;
  /**
   * The id may come as a number or as a text, so 31 and "31" both have to be understood by the
   * screen.
   */
  StudyHelpCenter: {classID: number | string};
  StudyHelpVideo: {videoId: number | string};
  MyLiveCourseList: undefined;
  StudyClassroom: {classID: number | string};
  StudyLiveCourse: {courseID: number | string};
  /**
   * Takes the whole list of records as a parameter, while StudyLink below takes a single one of
   * the same type.
   */
  PracticeCourse: {data: PracticeCourseInfo[]};
  StudyLink: {item: PracticeCourseInfo};
}

/**
 * Each import stands inside a function, so a screen's module is loaded when that function is
 * called and not when this table is read. Written as a plain import, all the screens would be
 * loaded together with the routes.
 */
export const studyRoutes: Routes<StudyScreens> = {
  MakeupSchedule: {title: '补课安排', needDark: true, screen: () => import('./MakeupSchedule')},
  HandoutMaterialsSelectTheClass: {title: '选择班级', needDark: true, screen: () => import('./HandoutMaterialsSelectTheClass')},
  ReviewDetailPage: {title: '复习', needDark: true, screen: () => import('./ReviewDetailPage')},
  ReviewListPage: {title: '复习', needDark: true, screen: () => import('./ReviewListPage')},
  MyEvaluation: {title: '我的评价', needDark: true, screen: () => import('./MyEvaluation')},
  MyStudyCenter: {title: '个人学习', screen: () => import('./MyStudyCenter')},
  QELTAMyStudyCenter: {title: '我的学习', screen: () => import('./QELTAMyStudyCenter')},
  StudyHelpCenter: {title: '帮助中心', screen: () => import('./StudyHelpCenter')},
  StudyHelpVideo: {title: '帮助视频', screen: () => import('./StudyHelpVideo')},
  MyLiveCourseList: {title: '我的直播课程', screen: () => import('./MyLiveCourseList')},
  StudyClassroom: {title: '我的班级', screen: () => import('./StudyClassroom')},
  StudyLiveCourse: {title: '直播课程', screen: () => import('./StudyLiveCourse')},
  PracticeCourse: {title: '实训课程', needDark: true, screen: () => import('./PracticeCourse')},
  StudyLink: {title: '学习链接', needDark: true, screen: () => import('./StudyLink')},
};
