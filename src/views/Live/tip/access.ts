import {mistiming} from '../../../utils/dates/dateUtils';

/** Why a student cannot enter yet, and what he can do. */
export interface LiveAccessState {
  topTip: string;
  code: number | string;
  countdowntip: string;
  bottomTip: string;
  backTo: string;
  /** Where the main button leads; "Live" enters the room. */
  routeName: 'Home' | 'Login' | 'Live';
  /** A second button lets him in early. */
  isPreLive?: boolean;
}

const wait = {code: 405, countdowntip: '倒计时', bottomTip: '先去首页看看,过一会儿再来', backTo: '返回首页', routeName: 'Home'} as const;
const signIn = {topTip: '暂未登录', code: 401, bottomTip: '立即登录,观看直播', backTo: '立即登录', routeName: 'Login'} as const;
const AWAY = 'Mirel开小差，请再试一次';

export const states = {
  liveNotStart: {topTip: '直播尚未开始', ...wait},
  livePreStart: {topTip: '直播暂未开始', ...wait, isPreLive: true},
  notStartNotLogin: {...signIn, countdowntip: '倒计时'},
  StartNotLogin: {...signIn, countdowntip: '已开始'},
  notBuy: {topTip: '该账号无权限', code: 406, countdowntip: '已开始', bottomTip: '立即购买,或者切换账号', backTo: '立即购买', routeName: 'Login'},
  outOfService: {topTip: 'Mirel开小差了', code: 407, countdowntip: '', bottomTip: AWAY, backTo: '立即刷新', routeName: 'Home'},
  getinLive: {topTip: '直播已经开始', code: 200, countdowntip: '', bottomTip: '直播已经开始，就等你来了', backTo: '立即进入', routeName: 'Live'},
} satisfies Record<string, LiveAccessState>;

const EARLY = 1800;

/** By the clock. */
export function judgeState(isSignedIn: boolean, start: string): LiveAccessState {
  // Whole seconds, as the countdown counts them: when it ends the live has begun.
  const seconds = Math.floor(mistiming(start));
  if (seconds > EARLY) return states.liveNotStart;
  if (seconds > 0) return isSignedIn ? states.livePreStart : states.notStartNotLogin;
  return isSignedIn ? states.getinLive : states.StartNotLogin;
}

/** By what the door answered. */
export function accessAuth(isSignedIn: boolean, code: number | string, msg = ''): LiveAccessState {
  switch (Number(code)) {
    case 401:
      return isSignedIn ? states.StartNotLogin : states.notStartNotLogin;
    case 405:
      return states.liveNotStart;
    case 406:
      return states.notBuy;
    case 407:
      return states.outOfService;
    default:
      return {...wait, topTip: msg, code, countdowntip: AWAY};
  }
}
