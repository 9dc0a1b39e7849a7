/*
 * Loads the student's conversations from the school, keeps them in the app state and emits their
 * unread total. A sign-in told by ImLoginStateEvent starts the subscriptions, whose events either
 * ask the school for the list again or merge what the host sent into the list already held. A new
 * list is stored first and counted afterwards. What the school answers is checked against the
 * sign-in that asked, so a late answer cannot fill another account's list.
 */
import {listenToHost} from '../../../host/hostModule';
import type {AppAccess} from '../../../models/app/appAccess';
import {clearMessaging} from '../../../models/app/clearMessaging';
import type {ConversationEntry, ImUserInfo} from '../../../models/app/types';
import {imMessageApi, imUserApi} from '../../../services/imApi';
import {ask, emit, listen} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {currentSignIn} from '../../../utils/storage/signIn';
import {Storage} from '../../../utils/storage/Storage';
import {mergeConversations, orderConversations, unreadTotal, type ListTrigger} from './conversations';

const TEACHER_COLOUR = '#F59A23';
/**
 * Takes the place of a missing profile, so that the state does not keep the flags of the one
 * before.
 */
const nobody: ImUserInfo = {isHeadMaster: false, IsTeacher: false, userStatus: {id: 0, name: '', image: {id: 0, url: ''}}};

/**
 * Nobody waits for this write, and a failed one is swallowed: without the flag the next return to
 * the app asks the school again.
 */
const remember = (hasIm: '0' | '1') => void Storage.setStorageValue('HAS_IM', hasIm).catch(harmless);

/** Keeps the app's picture of the host's messaging client: the list, its unread total, the profile, the two parts. */
export function messaging(app: AppAccess) {
  const {dispatch, state} = app;
  let signOuts = 0;
  let stopListening: (() => void) | undefined;

  /** Tells later whether an answer still counts: the messaging client can sign out alone, too. */
  async function sameAccount(): Promise<() => Promise<boolean>> {
    // Taken before the first wait, so that a messaging sign-out during currentSignIn() already
    // makes the answer stale.
    const count = signOuts;
    const {holds} = await currentSignIn();
    return async () => (await holds()) && count === signOuts;
  }

  /** Whether the student teaches; "error" when there is no profile. */
  async function getUserInfo(): Promise<boolean | 'error'> {
    const isStillThere = await sameAccount();
    const profile = await imUserApi.getUserInfo().catch(harmless);
    if (await isStillThere()) dispatch({type: 'app/setImUserInfo', payload: profile ?? nobody});
    // "error" is kept apart from false: on "error" the caller leaves the list alone, on false it
    // shows the list without the teacher's colour.
    return profile ? profile.isHeadMaster || profile.IsTeacher : 'error';
  }

  async function getConversationList(trigger: ListTrigger): Promise<void> {
    const isStillThere = await sameAccount();
    const answer = await imMessageApi.getConversationList({sysAccount: 1});
    if (!(await isStillThere())) return;
    if (!answer?.list?.length) return clearMessaging(dispatch);

    const teaches = await getUserInfo();
    // Without a profile the list in the state stays and its total is sent again. The second check
    // covers a sign-out that came while the profile was loading.
    if (teaches === 'error' || !(await isStillThere())) return void count();
    const list = answer.list.map((entry): ConversationEntry => {
      const {userID, userStatus} = entry;
      if (!userID) return entry;
      // Spreading false or undefined adds nothing: the colour comes for a teacher alone, and a
      // missing userStatus stays missing.
      return {...entry, ...(teaches && {tipsColor: TEACHER_COLOUR}), ...(userStatus && {userStatus: {...userStatus, userID}})};
    });
    const statuses = list.flatMap(({userID, userStatus}) => (userID && userStatus ? [userStatus] : []));
    // Stored before the list, because handleConversationChanged hands both to the merge and starts
    // working once the list has entries.
    dispatch({type: 'app/setUserStatusList', payload: statuses});
    if (ask('isShowImIcon') === false) remember('1');

    const num = show(orderConversations(list, trigger));
    dispatch({type: 'app/setUnreadNum', payload: num});
  }

  /** The badge counts what the list holds. */
  function count(): number {
    // Reads the state, so a new list has to be dispatched before this runs.
    const num = unreadTotal(state().conversationList);
    emit('conversationUnreadNum', {num});
    return num;
  }

  function show(list: ConversationEntry[]): number {
    dispatch({type: 'app/setConversationList', payload: list});
    return count();
  }

  // A failed load keeps the old list and sends its total again.
  const reload = (trigger: ListTrigger) => void getConversationList(trigger).catch(count);

  function handleConversationChanged(text: string) {
    const {conversationList, userStatusList} = state();
    if (conversationList.length === 0) return;
    try {
      const changed = (JSON.parse(text) as {conversationList: ConversationEntry[]}).conversationList;
      show(orderConversations(mergeConversations(conversationList, changed, userStatusList)));
    } catch {}
  }

  /** The list moves at once: its reload may get lost. */
  function handleConversationPinned(trigger: ListTrigger) {
    show(orderConversations(state().conversationList, trigger));
    reload(trigger);
  }

  function ImListener(): () => void {
    const subscriptions = [
      listen('onGetConversationList', reload),
      listen('onConversationPinned', handleConversationPinned),
      listenToHost('ImShow', 'onNewConversation', () => reload('new')),
      listenToHost('ImShow', 'onConversationChanged', handleConversationChanged),
      listenToHost('ImShow', 'onSysMagStateChanged', (change) => reload(change ?? '')),
      listenToHost('ImShow', 'onGroupConversationDelete', throttle(() => reload('deleted'), 1000)),
    ];
    return () => subscriptions.forEach((subscription) => subscription?.remove());
  }

  async function getPortInfo() {
    const isStillThere = await sameAccount();
    const parts = await imMessageApi.getPartList();
    if (await isStillThere()) dispatch({type: 'app/setImPartList', payload: parts});
  }

  function onImLoginState(text: string) {
    const isLogin = readLoginState(text);
    if (isLogin === undefined) return;
    if (isLogin) {
      dispatch({type: 'app/setImIcon', payload: true});
      // Repeated sign-in events keep the same subscriptions, while the list and the parts are
      // asked for each time.
      stopListening ??= ImListener();
      reload('signed in');
      getPortInfo().catch(harmless);
      remember('1');
    } else {
      // Raised so that requests still under way fail their check and cannot refill the emptied
      // list.
      signOuts += 1;
      clearMessaging(dispatch);
      dispatch({type: 'app/resetImPartList'});
    }
  }

  /** Asks the school whether this student has messages. */
  async function getHasImIcon() {
    const isStillThere = await sameAccount();
    // A rejected request counts as no profile. It is remembered as '0', which makes the next
    // return ask again.
    const hasProfile = await imUserApi.getUserInfo().then(() => true, () => false);
    if (!(await isStillThere())) return;
    if (hasProfile) reload('found');
    remember(hasProfile ? '1' : '0');
  }

  return {
    getHasImIcon,

    /** On every return to the app. */
    async getIsShowImIcon() {
      const isShown = ask('isShowImIcon');
      if (isShown) emit('updatePortList');
      else if (isShown === false) {
        if (Number(await Storage.getStorageValue('HAS_IM'))) reload('resumed');
        else await getHasImIcon();
      }
    },

    listen(): () => void {
      const subscription = listen('ImLoginStateEvent', onImLoginState);
      return () => {
        subscription.remove();
        stopListening?.();
        stopListening = undefined;
      };
    },
  };
}

function readLoginState(text: string): boolean | undefined {
  try {
    // "1" and 1 give true, "0" and 0 give false; a missing isLogin becomes NaN and so false. Text
    // that is not JSON gives undefined, which changes nothing.
    return Boolean(Number((JSON.parse(text) as {isLogin: unknown}).isLogin));
  } catch {
    return undefined;
  }
}

/** Runs at once, and when asked again within the time, once more at its end. */
function throttle(run: () => void, time: number): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isAskedAgain = false;
  function start() {
    run();
    // With a time of 1000, calls at 0, 300 and 700 run at 0 and 1000. The late run starts a new
    // wait, so a call at 1500 runs at 2000.
    timer = setTimeout(() => {
      timer = undefined;
      if (!isAskedAgain) return;
      isAskedAgain = false;
      start();
    }, time);
  }
  return () => {
    if (timer) isAskedAgain = true;
    else start();
  };
}
