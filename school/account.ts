/*
 * Answers the requests for signing in and out, for codes and for the details of an account. Each
 * way of signing in finds or enrols a student and passes him to one function, which issues a token
 * and notes in the shared state whose it is; signing out removes that note. Several checks go on
 * without a return after `refuse`, so they count on it ending the request.
 */
import type {SignInAnswer} from '../src/models/app/actions.ts';
import type {ExamCategory, UserInfo} from '../src/models/app/types.ts';
import {timeText} from './clock.ts';
import {student, type Student} from './data/students.ts';
import {refuse, signedIn, type Asked, type Endpoints} from './endpoint.ts';

/**
 * An undefined student means that the search before found nobody, and is refused here. With the
 * counter at 5, student 1001 gets "token-1001-6". Earlier tokens stay in the state, so one student
 * can be signed in several times.
 */
function signIn({state}: Asked, student: Student | undefined): SignInAnswer {
  if (!student) return refuse(400, '账号或密码错误');
  const token = `token-${student.info.uid}-${++state.lastNumber}`;
  state.tokens[token] = student.info.uid;
  return {token};
}

/**
 * Takes its number from the same counter as the tokens, so none comes twice: 7 gives the uid "97".
 * Newcomers join at the end, which keeps the first student first for the sign-ins that pick
 * `students[0]`. Fields in `more` win over the date set here.
 */
function enrol({state}: Asked, mobile: string, nickname: string, more?: Partial<UserInfo>): Student {
  const newcomer = student(`9${++state.lastNumber}`, mobile, nickname, {regDate: timeText(), ...more});
  state.students.push(newcomer);
  return newcomer;
}

/** Any code of four to six digits is right, and a new number gets an account. */
function withCode(asked: Asked): Student {
  const mobile = numberOf(asked);
  if (!/^\d{4,6}$/.test(asked.body.code)) refuse(400, '验证码错误');
  // An unknown 13900000001 is enrolled as "学员0001".
  return asked.state.students.find(({info}) => info.mobile === mobile) ?? enrol(asked, mobile, `学员${mobile.slice(-4)}`);
}

/**
 * Wants eleven digits that begin with 1. Endpoints that only send a code call it for the refusal
 * and drop the number with `void`.
 */
const numberOf = ({body}: Asked): string => (/^1\d{10}$/.test(body.mobile) ? body.mobile : refuse(400, '请输入正确的手机号码'));

export const account: Endpoints = {
  'GET /api/v1/login/isLogin': (asked) => void signedIn(asked),
  'POST /api/v1/login/password': (asked): SignInAnswer =>
    signIn(
      asked,
      asked.state.students.find(
        ({info, password}) => [info.username, info.mobile].includes(asked.body.username) && password === asked.body.password,
      ),
    ),
  'POST /api/v1/login/codeLogin': (asked): SignInAnswer => signIn(asked, withCode(asked)),
  /** The operator vouches for the number of this phone. */
  'POST /api/v1/login/flashLogin': (asked): SignInAnswer => signIn(asked, asked.state.students[0]),
  'POST /api/v1/login/touristLogin': (asked): SignInAnswer => signIn(asked, enrol(asked, '', '游客', {isTourist: true})),
  /** The first student has bound WeChat; who comes with the code "new" gets an account, still without a number. */
  'GET /new/home/login/loginByWechatCode': (asked): SignInAnswer =>
    signIn(asked, asked.query.code === 'new' ? enrol(asked, '', '微信学员') : asked.state.students[0]),
  'POST /api/v1/login/sendCode': (asked) => void numberOf(asked),
  'POST /new/home/login/sendCode': (asked) => void numberOf(asked),
  'POST /api/v1/login/codeResetPassword'(asked): SignInAnswer {
    const student = withCode(asked);
    // Changes the record in the state itself, so the next sign-in by password compares with the
    // new one.
    student.password = asked.body.newPassword;
    return signIn(asked, student);
  },
  'GET /api/v1/login/mobileIsBind': ({state, query}): boolean => state.students.some(({info}) => info.mobile === query.mobile),
  'POST /api/v1/login/mLogout'(asked) {
    signedIn(asked);
    // Drops only the token of this request; others of the same student stay.
    delete asked.state.tokens[asked.token];
  },
  'POST /api/v1/users/bindMobile'(asked) {
    const mobile = numberOf(asked);
    if (!/^\d{4,6}$/.test(asked.body.code)) refuse(400, '验证码错误');
    if (asked.state.students.some(({info}) => info.mobile === mobile)) refuse(400, '该手机号已绑定其他账号');
    // Written last, after all checks, so a refused request leaves the account as it was.
    signedIn(asked).info.mobile = mobile;
  },
  'POST /api/v1/users/examType'(asked) {
    signedIn(asked).info.current_exam_type = asked.body.id;
  },
  'POST /api/v1/users/saveLocation': () => undefined,
  'GET /api/v1/distribute/examType': ({state}): ExamCategory[] => state.categories,
};
