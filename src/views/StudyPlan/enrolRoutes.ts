import type {AgreementArticle} from '../../models/app/types';
import type {Routes} from '../../navigation/routes';
import type {StudyPlanStatus} from '../../services/studyPlanApi';
import type {DayHours, PreparationCategory, StudyHourRecord, StudyPlanBookInfo} from '../../services/studyPlanRecords';

type PlanStatus = Partial<StudyPlanStatus>;

/** Agreements are read one after the other, then the first contract is signed. */
interface AgreementParams extends Pick<PlanStatus, 'status' | 'appendStatus'> {
  unAgreedArticleList?: AgreementArticle[];
  electronicProtocolList?: AgreementArticle[];
  /** The screen that follows, opened with both states. */
  link?: string;
  /** Runs after the last one. */
  callback?: () => void;
  /** Without a `link` the success page follows. */
  normalSign?: boolean;
}

/** The chosen exams with their subjects. */
export interface ChooseItemResult {
  data: {title: string; id: number}[];
  selectList: PreparationCategory[];
  selectItem: number[];
  /** The field and the cell of the form that asked. */
  target: string;
  id: number;
}
interface ChooseItemParams {
  title: string;
  /** Above the exams, and above their subjects. */
  itemTitle: [string, string];
  type: number;
  /** What the form holds now. */
  data: () => {selectList?: ChooseItemResult};
  emitData: (chosen: ChooseItemResult) => void;
}

/** The road into a study plan, and its agreements: what each screen takes when it opens. */
export interface EnrolScreens {
  Sign: undefined;
  SignSuccess: undefined;
  StudyPlanBook: PlanStatus;
  Letter: {list: StudyPlanBookInfo};
  AboutStudyPlan: PlanStatus;
  MakeStudyPlan: PlanStatus;
  StudyPlanApplication: PlanStatus;
  ChooseItem: ChooseItemParams;
  SelectStudyTime: {dayHours: DayHours; examID: number | string; emitData: (hours: StudyHourRecord, dayHours: DayHours, examID: number | string) => void};
  /** A `serviceID` of 0: none yet. */
  SelectedService: {type?: number; serviceID: () => number; emitData: (chosen: {serviceID: number}) => void};
  Preview: PlanStatus;
  /** Who sent the student to the entrance test. */
  Upcoming: {from?: 'Preview' | 'StudyPlan'} | undefined;
  Agreement: AgreementParams;
  AgreementAndPolicy: undefined;
  /** `type`: 1 an agreement, 2 an insurance policy. */
  AgreementOrPolicyDetails: {headerTitle: string; item: {classroomID: number; type: number; title: string; id?: number; classroomName: string}};
  AboutPolicy: undefined;
  /** `content` is HTML of the school. */
  AboutSettlement: {headerTitle: string; content: string};
  CheckContent: {headerTitle: string; content: string};
}

export const enrolRoutes: Routes<EnrolScreens> = {
  Sign: {title: '签约', screen: () => import('./Sign')},
  SignSuccess: {title: '签约成功', screen: () => import('./SignSuccess'), needDark: true, gestureEnabled: false},
  StudyPlanBook: {title: '学习计划书', screen: () => import('./StudyPlanBook')},
  Agreement: {title: '同意书', screen: () => import('./Agreement')},
  AboutStudyPlan: {title: '关于学习计划书', screen: () => import('./AboutStudyPlan')},
  MakeStudyPlan: {title: '制定学习计划', screen: () => import('./MakeStudyPlan')},
  StudyPlanApplication: {title: '学习计划申请', screen: () => import('./StudyPlanApplication')},
  ChooseItem: {title: '寻找', screen: () => import('./ChooseItem')},
  SelectedService: {title: '选择最关注的服务', screen: () => import('./SelectedService')},
  Preview: {title: '预览', screen: () => import('./Preview')},
  AboutPolicy: {title: '退费险', screen: () => import('./AboutPolicy')},
  AgreementOrPolicyDetails: {title: '', screen: () => import('./AgreementOrPolicyDetails')},
  AboutSettlement: {title: '理赔说明', screen: () => import('./AboutSettlement')},
  CheckContent: {title: '', screen: () => import('./CheckContent')},
  AgreementAndPolicy: {title: '协议和保单', screen: () => import('./AgreementAndPolicy')},
  Letter: {title: '给您的一封信', screen: () => import('./Letter')},
  SelectStudyTime: {title: '选择学习时间', screen: () => import('./SelectStudyTime')},
  Upcoming: {title: '入学检测', screen: () => import('./Upcoming'), needDark: true},
};
