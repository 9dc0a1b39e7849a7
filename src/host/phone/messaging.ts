import {openTalk} from './pages';
import {phone} from './phone';
import {drawToast, element, openPage} from './screen';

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

interface Entry {
  isBlockMessage?: unknown;
}

async function ask(path: string, body: object): Promise<Entry | undefined> {
  const headers = {'x-token': localStorage.getItem(TOKEN) ?? '', 'content-type': 'application/json'};
  const answer = await fetch(`${window.location.origin}/im/client/${path}`, {method: 'POST', headers, body: JSON.stringify(body)});
  const {code, msg, result} = (await answer.json()) as {code: number; msg: string; result?: Entry};
  if (code !== 200) throw new Error(msg);
  return result;
}

/** A conversation has been read: the client tells the service, and the app. */
async function markRead(userID: string, groupID: string) {
  const entry = await ask('read', {userID, groupID});
  if (entry) phone.emit('onConversationChanged', JSON.stringify({conversationList: [entry]}));
  return entry;
}

/** Mutes a conversation, or lets it be heard again. It says what is so once the service has kept it. */
function muteButton(whom: {userID: string} | {groupID: string}, isBlocked: unknown, onKept?: () => void) {
  let isMuted = Number(isBlocked) === 1;
  const mute = element('button', '');
  const name = () => (mute.textContent = isMuted ? '恢复提醒' : '消息免打扰');
  name();
  mute.onclick = async () => {
    try {
      await ask('mute', {...whom, isMuted: !isMuted});
    } catch {
      return drawToast('设置失败，请稍后再试');
    }
    isMuted = !isMuted;
    name();
    onKept?.();
  };
  return mute;
}

/** What a system account has sent. When it is muted the app reads the list again. */
async function openAssistant(userID: string, isBlocked: unknown) {
  await markRead(userID, '').catch(() => undefined);
  const mute = muteButton({userID}, isBlocked, () => phone.emit('onSysMagStateChanged', ''));
  await openPage('系统消息', element('div', 'phone-talk', element('p', '', '有新的学习任务时，我会在这里提醒你。')), element('div', 'phone-write', mute));
}

/** A group can be muted where it is read, as soon as the service has said whether it is. */
async function openConversation(userID: string, groupID: string, name: string) {
  const settings = element('div', 'phone-setting');
  const closed = openTalk(name, '同学你好，今天的课听懂了吗？', settings);
  const entry = await markRead(userID, groupID).catch(() => undefined);
  if (groupID && entry) settings.append(muteButton({groupID}, entry.isBlockMessage));
  await closed;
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
    openConversation,
    openAssistantList: openAssistant,
    markC2CMessageAsRead: (userId) => markRead(userId, ''),
    markGroupMessageAsRead: (groupId) => markRead('', groupId),
    checkImLoginStatus: () => (isSignedIn() ? '1' : '0'),
  },
});
