/*
 * Builds the sample accounts from a common default profile. Every call of `students` makes new
 * objects, so changes to one set do not reach another.
 */
import type {UserInfo} from '../../src/models/app/types.ts';
import {CATEGORY} from './ids.ts';

export interface Student {
  password: string;
  info: UserInfo;
}

/**
 * `more` is spread last and therefore wins over the defaults: `fresh` replaces the junior category
 * with 0 this way. Unless overridden, `name` repeats the nickname and `username` the mobile
 * number.
 */
export const student = (uid: string, mobile: string, nickname: string, more: Partial<UserInfo> = {}): Student => ({
  password: 'pelimor123',
  info: {
    avatar: '',
    birthday: '1996-06-01 00:00:00',
    birthmonth: '6',
    birthyear: '1996',
    current_exam_type: CATEGORY.junior,
    email: '',
    mobile,
    status: 1,
    name: nickname,
    nickname,
    qq: '',
    sex: 2,
    uid,
    username: mobile,
    regDate: '2025-03-01 09:00:00',
    oem: '',
    isQELTA: false,
    graduationTime: '0001-01-01 00:00:00',
    passedExamIDList: [],
    ...more,
  },
});

/** The sample accounts; `npm start` prints them. Any SMS code works. */
export const students = () => ({
  everything: student('1001', '13800000001', '林小夏', {educationLevelID: 3, majorName: '会计学', majorID: 1, companyTypeID: 2}),
  fresh: student('1002', '13800000002', '周一鸣', {current_exam_type: 0}),
  teacher: student('1004', '13800000004', '林书雅', {name: '林书雅'}),
  partner: student('1003', '13800000003', '沈佳宁', {oem: 'morvi', educationLevelID: 3, majorName: '会计学', majorID: 1}),
});
