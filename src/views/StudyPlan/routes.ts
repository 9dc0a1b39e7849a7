import type {Routes} from '../../utils/navigation/routes';

/** What each screen takes when it opens. */
export interface StudyPlanScreens {
  Weekly: {studyData?: boolean} | undefined;
  SubscribeToTutorials: undefined;
  StartPlan: undefined;
  OneDayPlanInfo: undefined;
  SavePlan: undefined;
  unCheckTask: undefined;
  StudyPlan: undefined;
  StudyPlanBook: undefined;
  Agreement: undefined;
  AboutStudyPlan: undefined;
  MakeStudyPlan: undefined;
  StudyPlanApplication: undefined;
  ChooseItem: undefined;
  SelectedService: undefined;
  Preview: undefined;
  AboutPolicy: undefined;
  AgreementOrPolicyDetails: undefined;
  AboutSettlement: undefined;
  CheckContent: undefined;
  AgreementAndPolicy: undefined;
  Letter: undefined;
  SelectStudyTime: undefined;
  Upcoming: undefined;
}

export const studyPlanRoutes: Routes<StudyPlanScreens> = {
  Weekly: {title: '周报'},
  SubscribeToTutorials: {title: '订阅教程'},
  StartPlan: {title: '寻找'},
  OneDayPlanInfo: {title: '', needDark: true},
  SavePlan: {title: ''},
  unCheckTask: {title: '待办计划', needDark: true},
  StudyPlan: {title: '计划'},
  StudyPlanBook: {title: '学习计划书'},
  Agreement: {title: '同意书'},
  AboutStudyPlan: {title: '关于学习计划书'},
  MakeStudyPlan: {title: '制定学习计划'},
  StudyPlanApplication: {title: '学习计划申请'},
  ChooseItem: {title: '寻找'},
  SelectedService: {title: '选择最关注的服务'},
  Preview: {title: '预览'},
  AboutPolicy: {title: '退费险'},
  AgreementOrPolicyDetails: {title: ''},
  AboutSettlement: {title: '理赔说明'},
  CheckContent: {title: ''},
  AgreementAndPolicy: {title: '协议和保单'},
  Letter: {title: '给您的一封信'},
  SelectStudyTime: {title: '选择学习时间'},
  Upcoming: {title: '入学检测', needDark: true},
};
