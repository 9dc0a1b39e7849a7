import {keptToken, openTalk, tellSchool, TOKEN} from './pages';
import {phone} from './phone';
import {drawToast, element, openPage} from './screen';

/** Kept like everything else on the phone: the client is still signed in at the next start. */
const SIGNED_IN = 'phone-messaging';

const isSignedIn = () => localStorage.getItem(SIGNED_IN) === '1';

function tell(isLogin: boolean) {
  localStorage.setItem(SIGNED_IN, isLogin ? '1' : '0');
  phone.emit('ImLoginStateEvent', JSON.stringify({isLogin: Number(isLogin)}));
}

/** The messaging client follows the app's sign-in when the school has an account for the student. */
async function signIn() {
  const token = keptToken();
  const answer = await fetch(`${window.location.origin}/api/v1/im/imUser/getUserInfo`, {headers: {'x-token': token}});
  const {code} = (await answer.json()) as {code: number};
  if (localStorage.getItem(TOKEN) === token && (code === 200 || isSignedIn())) tell(code === 200);
}

interface Entry {
  isBlockMessage?: unknown;
  lastMessageStr: string;
}

const ask = (path: string, body: object) => tellSchool<Entry>(`/im/client/${path}`, body);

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
  const entry = await markRead(userID, '').catch(() => undefined);
  const mute = muteButton({userID}, isBlocked, () => phone.emit('onSysMagStateChanged', ''));
  await openPage('系统消息', element('div', 'phone-talk', element('p', '', entry?.lastMessageStr ?? '')), element('div', 'phone-write', mute));
}

/** Shows the last message as soon as the service has sent it. A group can be muted where it is read. */
async function openConversation(userID: string, groupID: string, name: string) {
  const settings = element('div', 'phone-setting');
  const message = new Text('…');
  const closed = openTalk(name, message, settings);
  const entry = await markRead(userID, groupID).catch(() => undefined);
  if (entry) message.data = entry.lastMessageStr;
  if (groupID && entry) settings.append(muteButton({groupID}, entry.isBlockMessage));
  await closed;
}

/** Some time after the start a teacher writes. */
const FIRST_MESSAGE = 60_000;
setTimeout(() => {
  if (isSignedIn()) ask('receive', {}).then((entry) => entry && phone.emit('onNewConversation'), () => undefined);
}, FIRST_MESSAGE);

/** A teacher says what he is busy with; the app hears when the page has closed. */
async function settingWorkState() {
  const list = element('div', 'phone-setting');
  const page = openPage('工作状态', list);
  const states = (await tellSchool<{id: number; name: string}[]>('/im/client/states', {}).catch(() => undefined)) ?? [];
  for (const {id, name} of states) {
    const choice = element('button', '', name || '无状态');
    choice.onclick = () => void ask('state', {id}).then(() => choice.dispatchEvent(new Event('close', {bubbles: true})), () => drawToast('设置失败，请稍后再试'));
    list.append(choice);
  }
  await page;
  phone.emit('returnFromWorkState');
}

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
    settingWorkState,
    openAssistantList: openAssistant,
    markC2CMessageAsRead: (userId) => markRead(userId, ''),
    markGroupMessageAsRead: (groupId) => markRead('', groupId),
    checkImLoginStatus: () => (isSignedIn() ? '1' : '0'),
  },
});
