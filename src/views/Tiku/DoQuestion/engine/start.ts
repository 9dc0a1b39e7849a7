import {alert} from '../../../../components/Overlay/alert';
import {goMainTabWithName} from '../../../../navigation/tabs';
import {practiceRecord} from '../../../../services/continueLearning';
import {debugLog, failureText} from '../../../../services/debugLogApi';
import {studyRecordApi} from '../../../../services/studyRecordApi';
import {showNotPurchased} from '../../../../shared/study/showNotPurchased';
import {emit} from '../../../../utils/events';
import {harmless} from '../../../../utils/harmless';
import type {RequestFailure} from '../../../../utils/request/fetchRequest';
import {mayPass} from '../../../../utils/request/mayPass';
import {currentSignIn} from '../../../../utils/storage/signIn';
import {loginStore} from '../../../../utils/storage/stores';
import {storeDispatcher} from '../../../../utils/storeDispatcher';
import {Toast} from '../../../../utils/Toast';
import type {DoQuestionParams} from '../../params';
import type {ExamPaper} from '../types';
import {isPaper} from './entries';
import {lastPlace} from './lastPlace';
import {clearSrv, loadQuestions, lookUpPlace, openQuestions, typesIn} from './opening';
import type {Session} from './Session';
import {heldIn} from './unsent';

const NOT_BOUGHT = 403;
const NOT_BOUGHT_SAYS = 41002;
const EXPIRED = 41001;
const SIGNED_OUT = 401;
const messages: Record<number, string> = {400: ' 暂无数据', 404: ' 暂无数据', 504: '网络错误，请重试！'};

const BACK_AFTER = 1000;
/** The params whose list was to be cleared: that happens once, however often it loads. */
const cleared = new WeakSet<object>();

/** Opens the list: everything that the screen asks the school for at its start. */
export async function start(session: Session): Promise<void> {
  void keepForContinuing(session);
  void session.checkIn.ask(session.params);
  void lookUpPlace(session.params)
    .then(({name, nextID}) => session.set({nextID, ...(name && {name})}))
    // The list then has no title, and offers nothing to go on with.
    .catch(harmless);
  await load(session);
}

/** The school remembers what was opened, so that "继续" finds it. */
export async function keepForContinuing(session: Session) {
  const record = practiceRecord(session.params);
  if (!record) return;
  try {
    session.continueLearnID = (await studyRecordApi.addRecord(record)) ?? 0;
  } catch (failure) {
    debugLog({module: 'addRecord', level: 'error', content: failureText(failure)});
  }
}

export async function load(session: Session): Promise<void> {
  const {params, panels, outbox} = session;
  session.set({isLoading: true, isForSale: false});
  const {holds} = await currentSignIn();
  try {
    const {answer, uid, unsent} = await outbox.load(
      async () => ({hasCleared: await clearFirst(params), list: await loadQuestions(params)}),
      ({list}) => (session.isSat ? heldIn(list as ExamPaper) : []),
    );
    const {hasCleared, list} = answer;
    const opened = openQuestions(list, params, hasCleared ? [] : unsent, await lastPlace.get());
    if (hasCleared) outbox.forget(uid, 'practice', opened.questions.map(({id}) => id));
    if (session.isOver) return;
    session.uid = uid;
    session.remaining = opened.timer;
    const types = params.selectQuestionTypeList ?? (isPaper(params) ? [] : typesIn(opened.questions));
    session.set({...opened, types, isLoading: false});
    // While another device had the paper, the school refused the answers of this one. Now they can go.
    void outbox.flush();
    if (params.isAnalysisMode) panels.open('answerCard');
    else if (opened.isFinished && !params.notShowLastQuestion) panels.open('lastQuestion');
    else void session.guide();
  } catch (failure) {
    const refusal = await judgeSignIn(failure as Partial<RequestFailure>);
    if (session.isOver) return;
    // The student has signed in since he was refused: the new sign-in asks again.
    if (!(await holds()) && (await loginStore.get())) return load(session);
    session.set({isLoading: false});
    refuse(session, refusal);
  }
}

async function clearFirst(params: DoQuestionParams): Promise<boolean> {
  if (!params.isClear || cleared.has(params)) return false;
  cleared.add(params);
  return clearSrv(params).then(() => true, () => false);
}

function refuse(session: Session, {code, msg}: Partial<RequestFailure>) {
  // What a refusal opens would lie over another screen. On the way back this list loads again.
  if (!session.here.isHere()) return undefined;
  if (code === SIGNED_OUT) return emit('TokenOverdue');
  if (code === NOT_BOUGHT || code === NOT_BOUGHT_SAYS) {
    session.set({isForSale: true});
    return showNotPurchased({subjectID: session.subjectID, tip: code === NOT_BOUGHT_SAYS ? msg : undefined});
  }
  if (code === EXPIRED) return tellExpired();
  // Without a code the answer held no questions.
  Toast.show({text: messages[code ?? 404] ?? msg});
  setTimeout(() => !session.isOver && session.here.goBack(), BACK_AFTER);
}

const tellExpired = () =>
  alert(
    '已过期',
    '题库已经过期，去学习其他课程吧~',
    [
      {text: '回首页', onPress: () => goMainTabWithName('Home')},
      {text: '去学习', onPress: () => goMainTabWithName('Study')},
    ],
    {cancelable: false},
  );

/** Without a sign-in the school also refuses what the student has bought, so the sign-in is judged first. */
async function judgeSignIn(refusal: Partial<RequestFailure>): Promise<Partial<RequestFailure>> {
  if (mayPass(refusal)) return refusal;
  const isSignedIn = await storeDispatcher.dispatch({type: 'app/checkLogin'}).catch(() => true);
  return isSignedIn ? refusal : {code: SIGNED_OUT};
}
