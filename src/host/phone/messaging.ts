import {openTalk} from './pages';
import {phone} from './phone';
import {element, openPage} from './screen';

/** Kept like everything else on the phone: the client is still signed in at the next start. */
const TOKEN = 'phone-token';
const SIGNED_IN = 'phone-messaging';

const isSignedIn = () => localStorage.getItem(SIGNED_IN) === '1';

function tell(isLogin: boolean) {
  localStorage.setItem(SIGNED_IN, isLogin ? '1' : '0');
  phone.emit('ImLoginStateEvent', JSON.stringify({isLogin: Number(isLogin)}));
}

/** The messaging client follows the app's sign-in when the school has an account for the student. */
async function signIn() {
  const token = localStorage.getItem(TOKEN) ?? '';
  const answer = await fetch(`${window.location.origin}/api/v1/im/imUser/getUserInfo`, {headers: {'x-token': token}});
  const {code} = (await answer.json()) as {code: number};
  if (localStorage.getItem(TOKEN) === token && (code === 200 || isSignedIn())) tell(code === 200);
}

const ask = async (path: string, body: object) => {
  const headers = {'x-token': localStorage.getItem(TOKEN) ?? '', 'content-type': 'application/json'};
  const answer = await fetch(`${window.location.origin}/im/client/${path}`, {method: 'POST', headers, body: JSON.stringify(body)});
  return ((await answer.json()) as {result?: unknown}).result;
};

/** A conversation has been read: the client tells the service, and the app. */
async function markRead(userID: string, groupID: string) {
  const entry = await ask('read', {userID, groupID});
  if (entry) phone.emit('onConversationChanged', JSON.stringify({conversationList: [entry]}));
}

/** What a system account has sent. Here it can be muted; the app reads the list again. */
async function openAssistant(userID: string, isBlocked: unknown) {
  await markRead(userID, '').catch(() => undefined);
  let isMuted = Number(isBlocked) === 1;
  const mute = element('button', '');
  const name = () => (mute.textContent = isMuted ? '恢复提醒' : '消息免打扰');
  name();
  mute.onclick = async () => {
    isMuted = !isMuted;
    name();
    await ask('mute', {userID, isMuted});
    phone.emit('onSysMagStateChanged', '');
  };
  await openPage('系统消息', element('div', 'phone-talk', element('p', '', '有新的学习任务时，我会在这里提醒你。')), element('div', 'phone-write', mute));
}

/** Some time after the start a teacher writes. */
const FIRST_MESSAGE = 60_000;
setTimeout(() => {
  if (isSignedIn()) ask('receive', {}).then((entry) => entry && phone.emit('onNewConversation'), () => undefined);
}, FIRST_MESSAGE);

function signOut() {
  if (isSignedIn()) tell(false);
}

phone.install({
  AppSet: {
    saveToken(token: string) {
      localStorage.setItem(TOKEN, token);
      signIn().catch(() => undefined);
    },
    removeToken() {
      localStorage.removeItem(TOKEN);
      signOut();
    },
  },
  ImShow: {
    login: signIn,
    logout: signOut,
    async openConversation(userId, groupId, name) {
      const closed = openTalk(name, '同学你好，今天的课听懂了吗？');
      await markRead(userId, groupId).catch(() => undefined);
      await closed;
    },
    openAssistantList: openAssistant,
    markC2CMessageAsRead: (userId) => markRead(userId, ''),
    markGroupMessageAsRead: (groupId) => markRead('', groupId),
    checkImLoginStatus: () => (isSignedIn() ? '1' : '0'),
  },
});
