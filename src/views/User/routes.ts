import type {Routes} from '../../utils/navigation/routes';

/** What each screen takes when it opens. */
export interface UserScreens {
  UserSetting: undefined;
  QELTASetting: undefined;
  UserInfoDetail: undefined;
  CompanyIndustryType: undefined;
  ModifyUserField: {field: string; value: string};
  SelectMajor: undefined;
  AddressManger: undefined;
  EditAddress: undefined;
  BindOrReplacePhoneNum: {mobile: string};
  SelectPassExam: undefined;
  Logout: undefined;
  RNSimpleWebView: {url: string; title?: string; backAction?: () => void};
  MessageCenter: undefined;
  Notice: undefined;
  Reply: undefined;
  SystemDetails: undefined;
  TiKuShare: undefined;
  TiKuShareRecord: undefined;
  MyMoney: undefined;
  UserMyClassCourse: undefined;
  UserAllCourse: undefined;
  UserAllClassroom: undefined;
  UserStudyingCourse: undefined;
}

export const userRoutes: Routes<UserScreens> = {
  UserSetting: {title: '设置'},
  QELTASetting: {title: '设置'},
  UserInfoDetail: {title: '用户信息'},
  CompanyIndustryType: {title: '选择行业'},
  ModifyUserField: {title: '修改姓名'},
  SelectMajor: {title: '选择专业'},
  AddressManger: {title: '地址管理'},
  EditAddress: {title: '编辑地址'},
  BindOrReplacePhoneNum: {title: ''},
  SelectPassExam: {title: ''},
  Logout: {title: '注销账号'},
  RNSimpleWebView: {title: ''},
  MessageCenter: {title: '消息'},
  Notice: {title: '消息'},
  Reply: {title: '消息'},
  SystemDetails: {title: '消息详情'},
  TiKuShare: {title: '活动'},
  TiKuShareRecord: {title: '获赠记录'},
  MyMoney: {title: ''},
  UserMyClassCourse: {title: '班级录播课'},
  UserAllCourse: {title: '全部录播课'},
  UserAllClassroom: {title: '我的班级'},
  UserStudyingCourse: {title: '在学的课程'},
};
