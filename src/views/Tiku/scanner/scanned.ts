import {enterRecordLesson, goWebview} from '../../../navigation';
import {decorateWebUrl} from '../../../navigation/webPage';
import {examApi} from '../../../services/examApi';
import {harmless} from '../../../utils/harmless';
import {Toast} from '../../../utils/Toast';

/** What stands behind the last "/", with its query. */
export const extractFinalComponentWithURL = (text = ''): string => text.slice(text.lastIndexOf('/') + 1);

/** A piece that would lead to another request than the one for short links names none. */
const shortLinkOf = (text: string): string => extractFinalComponentWithURL(text).replace(/[?#].*/s, '').replace(/^\.{1,2}$/, '');

/** The course that a code in a book stands for; "" for all other codes. */
async function courseOf(text: string): Promise<string> {
  const id = shortLinkOf(text);
  const target = id ? await examApi.getRedirectUrl({id}).catch(harmless) : undefined;
  const path = String(target?.originPath ?? '');
  return path.indexOf('/toCourseMedia/') > 0 ? extractFinalComponentWithURL(path) : '';
}

/** Finds out where a code leads. The way there is opened later: the scanner goes first. */
export async function readCode(text: string): Promise<() => void> {
  const courseID = await courseOf(text);
  if (courseID) return () => void enterRecordLesson({courseID});
  if (decorateWebUrl(text) === undefined) return () => Toast.show({text: '这个二维码打不开，请扫描Pelimor的试卷或教辅书'});
  return () => void goWebview({url: text});
}
