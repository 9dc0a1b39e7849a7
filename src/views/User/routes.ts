import type {Named} from '../../services/userApi';
import type {Routes} from '../../utils/navigation/routes';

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
  EditAddress: undefined;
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
  TiKuShare: {title: '活动'},
  TiKuShareRecord: {title: '获赠记录'},
  MyMoney: {title: ''},
  UserMyClassCourse: {title: '班级录播课'},
  UserAllCourse: {title: '全部录播课'},
  UserAllClassroom: {title: '我的班级'},
  UserStudyingCourse: {title: '在学的课程'},
};
