import {phone} from './phone';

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
    checkImLoginStatus: () => (isSignedIn() ? '1' : '0'),
  },
});
