import type {StudyPlanStatus} from '../../services/studyPlanApi';
import type {Routes} from '../../utils/navigation/routes';

/** The running study plan: what each screen takes when it opens. Days are "YYYY-MM-DD", months "YYYY-MM". */
export interface StudyPlanScreens {
  Weekly: {studyData?: boolean} | undefined;
  SubscribeToTutorials: undefined;
  StartPlan: {dataStatus: StudyPlanStatus};
  OneDayPlanInfo: {date: string};
  SavePlan: {endMonth: string};
  /** How many tasks wait. */
  unCheckTask: {num: number};
  StudyPlan: undefined;
}

export const studyPlanRoutes: Routes<StudyPlanScreens> = {
  Weekly: {title: '周报'},
  SubscribeToTutorials: {title: '订阅教程'},
  StartPlan: {title: '寻找'},
  OneDayPlanInfo: {title: '', needDark: true},
  SavePlan: {title: ''},
  unCheckTask: {title: '待办计划', needDark: true},
  StudyPlan: {title: '计划'},
};
