import type {UserInfo} from '../../../models/app/types';

const isSet = (time?: string): boolean => !time?.includes('0001-01-01');

/** How much of the profile is filled in, in percent. A date that was never sent counts as filled in. */
export function getUserInfoProgress(info: Partial<UserInfo>): number {
  const texts = [info.avatar, info.nickname, info.mobile, info.name];
  const ids = [
    info.sex,
    info.educationLevelID,
    info.majorID,
    info.companyTypeID,
    info.userIndustryID,
    info.jobRankID,
    info.currentExamType,
  ];
  const filled = [
    ...texts.map(Boolean),
    ...ids.map((id) => Number(id) > 0),
    isSet(info.birthday),
    isSet(info.graduationTime),
    Boolean(info.passedExamIDList?.length),
  ];
  return Math.floor((filled.filter(Boolean).length * 100) / filled.length);
}
