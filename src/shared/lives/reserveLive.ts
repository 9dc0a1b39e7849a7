import {alert} from '../../components/Overlay/alert';
import {goWebview} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {goLogin} from '../../navigation/signInGate';
import {liveApi} from '../../services/liveApi';
import {appConfig} from '../../utils/request/appConfig';
import {loginStore} from '../../utils/storage/stores';
import {Toast} from '../../utils/Toast';

/** What a page asks before it reserves; each has its own order of questions. */
interface Checks {
  /** Visitors are led to the sign-in at once. Without it the school's refusal does that. */
  needsSignIn?: boolean;
  /** Asks the school or the page itself for the course that has to be bought first; nothing when the live is open to the student. */
  courseToBuy?: () => Promise<number | string | undefined> | number | string | undefined;
  /** Asks for the student's record: without a number he is led to bind one first. Left out: nobody asks. */
  student?: () => Promise<{mobile: string}>;
  /** Shows the school's words after a success. */
  tellsAnswer?: boolean;
  /** Marks the live before the page of the reservation opens over it. */
  onReserved?: () => void;
}

/** Tells that a live belongs to a course that is not the student's, and leads to its purchase. */
export const askToBuyCourse = (courseId: number | string): void =>
  alert('提示', '本直播为付费课程，开通课程后即可听课', [
    {text: '取消', style: 'cancel'},
    {text: '前往开通', onPress: () => goWebview({url: `${appConfig.BASE_URL}/i/goodsBuy/${encodeURIComponent(courseId)}`})},
  ]);

/** Reserves a live after the checks, and opens the page that says so. Answers whether it is reserved now. */
export async function reserveLive(mediaId: number, checks: Checks = {}): Promise<boolean> {
  const {needsSignIn, courseToBuy, student, tellsAnswer, onReserved} = checks;
  const here = fromHere();
  const refuse = (text?: string) => Toast.show({text, position: 'center', type: 'warning'});
  if (needsSignIn && !(await loginStore.get())) {
    Toast.show({text: '亲~ 预约提醒请登录', position: 'center', type: 'error'});
    await goLogin();
    return false;
  }
  if (!mediaId) {
    refuse('找不到mediaId参数');
    return false;
  }
  try {
    const courseId = await courseToBuy?.();
    if (courseId !== undefined) {
      if (here.isHere()) askToBuyCourse(courseId);
      return false;
    }
    if (student && !(await student()).mobile) {
      here.navigate('BindOrReplacePhoneNum', {mobile: ''});
      return false;
    }
    const answer = await liveApi.liveSubscribe({id: mediaId});
    if (tellsAnswer) Toast.show({text: answer, position: 'center'});
  } catch (failure) {
    const {code, msg} = failure as {code?: number; msg?: string};
    if (code !== 401 || needsSignIn) refuse(msg);
    else if (here.isHere()) await goLogin();
    return false;
  }
  onReserved?.();
  here.navigate('SubscribeSuccess', {id: mediaId});
  return true;
}
