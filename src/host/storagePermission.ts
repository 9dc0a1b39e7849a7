import {PermissionsAndroid, type Rationale} from 'react-native';

/** Asks Android for the right to write files; true when the student grants it. */
export async function askToWriteStorage(reason: Rationale): Promise<boolean> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, reason);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}
