import {CacheMode, AppSet} from '../../../host/AppSet';
import {UMUserCustomActionCollection} from '../../../host/services';
import {checkLogin, goWebview} from '../../../navigation';
import {openDownloads} from '../../../shared/study/openDownloads';
import {appConfig} from '../../../utils/request/appConfig';
import type {RouteName} from '../../routeParams';
import type {Sections} from './sections';
import type {ChosenClass, StudyState} from './StudyTab';

export interface MenuEntry {
  title: string;
  /** Its name in the folder of pictures. */
  picture:
    | 'app_optimize_sign'
    | 'app_optimize_plan'
    | 'app_optimize_recently_learned'
    | 'app_optimize_materials'
    | 'app_optimize_offline_course'
    | 'app_optimize_learning_report'
    | 'app_optimize_class_QA'
    | 'app_optimize_class_work'
    | 'makeup_schedule_icon';
  /** The step of the tour that points here. */
  zone?: 4 | 5;
  /** What waits behind it. */
  badge?: number;
  /** Belongs to managed classes. */
  isVip?: boolean;
  open: () => unknown;
}

/** Where the tabs by subject and by class differ. */
interface Own {
  /** What the agreements and the plan are opened with. */
  params?: object;
  /** Without it there are no handouts. */
  openHandouts?: () => unknown;
  /** The exam category of the learning report. */
  reportOn: number;
  hasHomework: boolean;
  openQuestions: () => unknown;
  /** Without it there are no make-up lessons. */
  openMakeup?: () => unknown;
}

/** For screens of the student's own: a visitor signs in first. */
export const open = (routeName: RouteName, params?: object) => void checkLogin({routeName, params});
/** The school counts what students use. */
const counted = (event: string, act: () => unknown) => () => {
  void UMUserCustomActionCollection.studyPageButtonClick?.(`Study-${event}`);
  return act();
};

type Asker = Pick<Sections, 'classID' | 'userLevel'> & {curClass?: Partial<ChosenClass>};

/** The page where students ask; nothing for a standing that it doesn't know. */
export function questionsUrl({curClass = {}, classID, userLevel}: Asker): string | undefined {
  const page = userLevel === 1 || userLevel === 2 ? 'qaHome' : userLevel === 3 ? 'my' : undefined;
  if (!page) return undefined;
  const serviceClass = Number(curClass.serviceClassId) || 0;
  const [id, type] = serviceClass > 0 ? [serviceClass, 2] : [classID, 1];
  const name = encodeURIComponent(curClass.groupName ?? '');
  return `${appConfig.BASE_URL}/i/im/qa/class/${id}/${page}?classroomType=${type}&userLevel=${userLevel}&classroomName=${name}&classId=${classID}`;
}

export function openQuestions(asker: Asker): void {
  const url = questionsUrl(asker);
  if (url) void goWebview({url});
}

/** The entries at the top of a student's tab, as far as they concern him. */
export function topMenu(tab: StudyState, own: Own): MenuEntry[] {
  const {signInfo, studyPlanStatus, planNum, contractNum, unQaRead, subjectInfoList} = tab;
  const [subject] = subjectInfoList;
  const entries: (MenuEntry | false | undefined)[] = [
    signInfo.length > 0 && {
      title: '签约',
      picture: 'app_optimize_sign',
      zone: 4,
      badge: signInfo.length,
      open: counted('Sign', () => open('Sign', own.params)),
    },
    signInfo.length === 0 &&
      studyPlanStatus !== 0 && {
        title: '计划',
        picture: 'app_optimize_plan',
        zone: 4,
        badge: contractNum > 0 ? contractNum : planNum,
        isVip: true,
        open: counted('Plan', () => open('StudyPlan', own.params)),
      },
    {title: '最近学习', picture: 'app_optimize_recently_learned', open: counted('RecentlyLearned', () => open('MyStudyCenter', {index: 0}))},
    own.openHandouts && {title: '讲义资料', picture: 'app_optimize_materials', open: counted('HandoutMaterials', own.openHandouts)},
    {title: '离线课程', picture: 'app_optimize_offline_course', open: counted('OfflineCourses', openDownloads)},
    {
      title: '学习报告',
      picture: 'app_optimize_learning_report',
      open: counted('LearningReports', () => AppSet.goLearnReport?.(1, own.reportOn, CacheMode.CACHE)),
    },
    {title: '我的问答', picture: 'app_optimize_class_QA', zone: 5, badge: unQaRead, open: counted('ClassQA', own.openQuestions)},
    own.hasHomework &&
      subject && {
        title: '班级作业',
        picture: 'app_optimize_class_work',
        open: counted('ClassAssignments', () => open('ClassHomework', {subjectID: subject.id, examID: subject.parentID, canSelected: true})),
      },
    own.openMakeup && {title: '补课安排', picture: 'makeup_schedule_icon', open: own.openMakeup},
  ];
  return entries.filter((entry) => Boolean(entry)) as MenuEntry[];
}
