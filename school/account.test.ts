/*
 * Checks that a number whose account was deleted gets a new one: the uid after the return must
 * differ from the first uid and from that of another student.
 */
import {loginApi} from '../src/services/loginApi';
import {userInfoApi} from '../src/services/userInfoApi';
import {useSchool} from '../src/testing/school';

test('who has deleted his account and comes back is nobody else', async () => {
  const {state} = useSchool();
  const signIn = async (mobile: string) => {
    const {token} = await loginApi.codeLogin({mobile, code: '1234'});
    localStorage.setItem('X-TOKEN', token);
    return state.tokens[token];
  };
  const first = await signIn('13900000001');
  const other = await signIn('13900000002');
  // Signs the first number in again, so that its token is the stored one when the account is
  // deleted.
  await signIn('13900000001');
  await userInfoApi.delete();
  expect([first, other]).not.toContain(await signIn('13900000001'));
});
