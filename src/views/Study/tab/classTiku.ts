import {getContinueStudyUrl} from '../../../navigation';
import {fromHere} from '../../../navigation/fromHere';
import type {ContinuePracticeInfo} from '../../../services/tikuRecords';
import {openIfBought} from '../../../shared/study/access';
import {lastPractice} from '../../../shared/study/lastPractice';
import {appConfig} from '../../../utils/request/appConfig';
import {Storage} from '../../../utils/storage/Storage';

/** Some schools still keep their question bank on the site: then "isNewTiku" holds "0". */
async function isNewVersion(): Promise<boolean> {
  const text = await Storage.getStorageValue('isNewTiku').catch(() => null);
  return !text || Boolean(Number(text));
}

interface Opened {
  classID: number;
  /** The exam that is known, for a subject that names none. */
  examID: number;
}

/** Opens the question bank with a subject of the class. */
export async function openTikuHome({classID, examID}: Opened, {id, parentID}: {id: number; parentID?: number}): Promise<void> {
  const here = fromHere();
  if (await isNewVersion()) return here.navigate('Tiku', {subjectID: id, classID});
  const root = `${appConfig.BASE_URL}/i/test/v2/home/exam/`;
  await here.goWebview({url: parentID ? `${root}${parentID}/subject/${id}` : `${root}${examID}`});
}

/** Goes on with the last practice. */
export const continuePractice = (last: ContinuePracticeInfo, subjectID: number, access: number): Promise<void> =>
  openIfBought({subjectID, access}, () => openLast(last, subjectID));

async function openLast(last: ContinuePracticeInfo, subjectID: number): Promise<void> {
  const here = fromHere();
  if (!(await isNewVersion())) return here.goWebview({needLogin: true, video: true, url: appConfig.BASE_URL + getContinueStudyUrl(last, true)});
  const practice = lastPractice(last, subjectID);
  if (practice) here.navigate('DoQuestion', practice);
}
