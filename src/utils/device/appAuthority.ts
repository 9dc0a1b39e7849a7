import {Linking} from 'react-native';

import {inTime} from '../../host/inTime';
import {PermissionsRequestTool} from '../../host/PermissionsRequestTool';
import {apiLevel, isIOS} from './deviceUtils';

/** What a permission is asked for. */
export type AuthorityType = 1 | 2 | 3 | 4 | 5 | 6;

/** One explanation: who asks for which of the phone's permissions, and what for. */
export interface AuthorityInfo {
  titleText: string;
  infoText: string;
  actText: string;
  desText: string;
  type?: AuthorityType;
}

/** By position: camera, photo library, storage, location, notifications. 0 is granted, 2 refused for good. */
export type PermissionStateList = number[];

/** Each text is also the key under which the student's consent is stored. */
export const authority: Record<AuthorityType, string> = {
  1: '使用摄像头识别扫描图片',
  2: '使用摄像头拍摄图片和保存图片至手机本地',
  3: '获取手机相册中图片',
  4: '保存图片至手机本地',
  5: '使用地理位置信息',
  6: '保存文件到手机本地',
};

const infoText = 'Pelimor申请';
const camera = '拍摄照片和录制视频';
const photos = '读写设备上的照片及文件';

export const type1: AuthorityInfo = {
  titleText: '使用摄像头识别扫描图片',
  infoText,
  actText: camera,
  desText: '将用于 Pelimor答题卡的二维码扫描',
  type: 1,
};
export const type2: AuthorityInfo[] = [
  {titleText: '使用摄像头拍摄图片', infoText, actText: camera, desText: '将用于 个人中心的头像拍摄', type: 2},
  {titleText: '保存图片至手机本地', infoText, actText: photos, desText: '将用于 个人中心的拍摄头像图片保存'},
];
export const type3: AuthorityInfo = {
  titleText: '获取手机相册中图片',
  infoText,
  actText: photos,
  desText: '将用于 个人中心的本地头像上传以及班级问答、客服咨询的图片上传',
  type: 3,
};
export const type4: AuthorityInfo = {
  titleText: '保存图片至手机本地',
  infoText,
  actText: photos,
  desText: '将用于个人中心头像拍照及每日一练、学习计划、题库试卷、作业等分享的图片保存',
  type: 4,
};
export const type5: AuthorityInfo = {
  titleText: '使用地理位置信息',
  infoText,
  actText: '位置权限',
  desText: '将用于为您提供当地的考试资讯',
  type: 5,
};
export const type6: AuthorityInfo = {
  titleText: '保存文件到手机本地',
  infoText,
  actText: '读写设备上的文件',
  desText: '将用于 学习计划 的文件保存',
  type: 6,
};

const FREE_FILES = 33;
/** On newer Androids every app writes files of its own, and the old permission is always refused. */
export const isFilePermissionOld = (): boolean => apiLevel() >= FREE_FILES;
export const writesFreely = (): boolean => isIOS() || isFilePermissionOld();

/** A host that keeps no list, or gives none, has refused nothing. */
export async function getAppAuthority(): Promise<PermissionStateList> {
  const text = await inTime(PermissionsRequestTool.getPermissionsListState?.());
  try {
    const states: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(states) ? (states as PermissionStateList) : [];
  } catch {
    return [];
  }
}

/** Where the student takes a refusal back. */
export function jumpToAppSetting(): void {
  const {jumpToAppSetting: jump = Linking.openSettings} = PermissionsRequestTool;
  void jump();
}
