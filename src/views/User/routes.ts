import type {Routes} from '../../navigation/routes';
import type {PostalAddress} from '../../services/addressApi';
import type {Named} from '../../services/userApi';

/** The account and what the student owns: what each screen takes when it opens. */
export interface UserScreens {
  UserSetting: undefined;
  QELTASetting: undefined;
  UserInfoDetail: undefined;
  /** The industry that the profile names. */
  CompanyIndustryType: {id: number};
  ModifyUserField: {field: string; value: string};
  SelectMajor: {majorName?: string | (() => string); type?: number; emitData?: (chosen: {majorName: string}) => void};
  AddressManger: undefined;
  /** Without an address it adds one. */
  EditAddress: {data?: PostalAddress} | undefined;
  /** The number to replace; "" for a first one. */
  BindOrReplacePhoneNum: {mobile: string};
  /** All exams, and the ids of the passed ones. */
  SelectPassExam: {arr: Named[]; passArr?: number[]};
  Logout: undefined;
  /** The activity. */
  TiKuShare: {id: number};
  TiKuShareRecord: undefined;
  MyMoney: undefined;
  /** Of a class, or with `isNewStudy` of a category and subject. */
  UserMyClassCourse: {classID: number | string; isNewStudy?: boolean; exam_type_id?: number; subject_id?: number};
  UserAllCourse: undefined;
  UserAllClassroom: undefined;
  UserStudyingCourse: undefined;
}

export const userRoutes: Routes<UserScreens> = {
  UserSetting: {title: '设置', screen: () => import('./UserSetting')},
  QELTASetting: {title: '设置', screen: () => import('./QELTASetting')},
  UserInfoDetail: {title: '用户信息', screen: () => import('./UserInfoDetail')},
  CompanyIndustryType: {title: '选择行业', screen: () => import('./CompanyIndustryType')},
  ModifyUserField: {title: '修改姓名', screen: () => import('./ModifyUserField')},
  SelectMajor: {title: '选择专业', screen: () => import('./SelectMajor')},
  AddressManger: {title: '地址管理', screen: () => import('./AddressManger'), leadsTo: ['EditAddress']},
  EditAddress: {title: '编辑地址', screen: () => import('./EditAddress')},
  BindOrReplacePhoneNum: {title: '', screen: () => import('./BindOrReplacePhoneNum')},
  SelectPassExam: {title: '', screen: () => import('./SelectPassExam')},
  Logout: {title: '注销账号', needDark: true, screen: () => import('./Logout')},
  TiKuShare: {title: '活动', screen: () => import('./TiKuShare')},
  TiKuShareRecord: {title: '获赠记录', screen: () => import('./TiKuShareRecord')},
  MyMoney: {title: '', screen: () => import('./MyMoney')},
  UserMyClassCourse: {title: '班级录播课', screen: () => import('./UserMyClassCourse')},
  UserAllCourse: {title: '全部录播课', screen: () => import('./UserAllCourse')},
  UserAllClassroom: {title: '我的班级', screen: () => import('./UserAllClassroom')},
  UserStudyingCourse: {title: '在学的课程', screen: () => import('./UserStudyingCourse')},
};
