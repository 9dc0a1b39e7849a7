import {PermissionsAndroid} from 'react-native';

const reason = {title: '权限申请', message: '为了您能正常使用，需要开启文件储存权限，允许应用读取，写入外部储存', buttonPositive: '好的'};

/** Asks Android for the right to write files; true when the student grants it. */
export async function askToWriteStorage(): Promise<boolean> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, reason);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
