import type {Routes} from '../../navigation/routes';
import type {StudyPlanStatus} from '../../services/studyPlanApi';

/** The running study plan: what each screen takes when it opens. Days are "YYYY-MM-DD", months "YYYY-MM". */
export interface StudyPlanScreens {
  Weekly: {studyData?: boolean} | undefined;
  SubscribeToTutorials: undefined;
  StartPlan: {dataStatus: StudyPlanStatus};
  OneDayPlanInfo: {date: string};
  SavePlan: {endMonth: string};
  /** How many tasks wait; nothing when that is unknown. */
  unCheckTask: {num?: number};
  StudyPlan: undefined;
}

export const studyPlanRoutes: Routes<StudyPlanScreens> = {
  Weekly: {title: '周报', screen: () => import('./Weekly')},
  SubscribeToTutorials: {title: '订阅教程', screen: () => import('./SubscribeToTutorials')},
  StartPlan: {title: '寻找', screen: () => import('./StartPlan')},
  OneDayPlanInfo: {title: '', needDark: true, screen: () => import('./OneDayPlanInfo'), leadsTo: ['DoQuestion']},
  SavePlan: {title: '', screen: () => import('./SavePlan')},
  unCheckTask: {title: '待办计划', needDark: true, screen: () => import('./UnCheckTask')},
  StudyPlan: {title: '计划', screen: () => import('./StudyPlan'), leadsTo: ['DoQuestion', 'unCheckTask']},
};
