/*
 * Runs the student's own tab, his classes, the settings and the name dialog against a pretended
 * school and a pretended phone. A test signs a student in at the school, renders a screen, then
 * changes the school's answers or lets the phone emit an event, and looks at the screen, at the
 * requests that went out or at the calls the host received. Answers are changed only after the
 * first ones have been shown or asked for, so that what appears later must come from a new
 * reading.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {createRef} from 'react';
import {Text} from 'react-native';

import {queryClient} from '../../hooks/queryClient';
import {phone} from '../../host/phone';
import {navigateByName, navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {renderView} from '../../testing/renderView';
import {offline, signInAs, useSchool} from '../../testing/school';
import {ModifyUserNameModal, type ModifyUserNameHandle} from './me/ModifyUserNameModal';
import {useMe} from './me/useMe';

const open = (name: string) => userEvent.click(screen.getByRole('tab', {name}));

test('the tab is counted and fresh each time it is opened, also for a student who has signed in elsewhere', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const {store} = await renderScreen('Home');
  // The students whose opening of this tab was recorded, in order; a repeated id means a repeated
  // visit.
  const visits = () => school.state.behaviour.filter(({title}) => title === '我的').map(({user_id}) => user_id);
  await open('我的');
  expect(await screen.findByText('Hi，林小夏')).toBeVisible();
  await waitFor(() => expect(visits()).toEqual([1001]));
  await open('首页');

  // The school answers for the second student from here on, but the app takes him up only with the
  // dispatch below.
  signInAs(school, '1002');
  school.asked.length = 0;
  await act(async () => store.dispatch({type: 'app/fetchUserInfo'}));
  const figures = ['/info', '/balance', '/coupon/availabel'].map((path) => `GET /api/v1/users${path}`);
  // A change of student fetches no balance while another tab is in front; that waits until the tab
  // is opened.
  expect(school.asked).not.toContain(figures[1]);
  // The first round adds 1002 to the visit of 1001, the second adds 1002 once more, so each
  // opening counts once.
  for (const seen of [[1001, 1002], [1001, 1002, 1002]]) {
    // Emptied before each step, or the requests of the step before would satisfy the wait below.
    school.asked.length = 0;
    await open('我的');
    await waitFor(() => expect(visits()).toEqual(seen));
    await waitFor(() => expect(school.asked).toEqual(expect.arrayContaining(figures)));

    // Who comes back from a page of the school's site has never left the tab.
    school.asked.length = 0;
    // The return reads the figures anew, yet the list of visits must stay as long as it was.
    await act(async () => phone.emit('webViewGoBackEvent'));
    await waitFor(() => expect(school.asked).toEqual(expect.arrayContaining(figures)));
    expect(visits()).toEqual(seen);
    await open('首页');
  }
});

// A lost answer keeps what was shown before, two activities and the gift; a refusal clears both.
test.each([
  ['lost', offline, '2 true'],
  ['refused', () => Promise.reject({code: 400, msg: '您已不是新用户'}), '0 false'],
])('the activities and the gift of who comes back, when their answers are %s', async (_, answer, shown) => {
  function Offers() {
    const {activities, hasGift} = useMe();
    return <Text>{`${activities.length} ${hasGift}`}</Text>;
  }
  const school = useSchool();
  signInAs(school, '1002');
  renderView(
    <QueryClientProvider client={queryClient}>
      <Offers />
    </QueryClientProvider>,
    {login: true},
  );
  expect(await screen.findByText('2 true')).toBeVisible();
  // The first load has to succeed before this, so that there is something to keep or to drop.
  school.reply('/activity/', answer);
  await act(async () => phone.emit('webViewGoBackEvent'));
  await waitFor(() => expect(school.sent('/activity/')).toHaveLength(6));
  // In the lost case the expected text is already on the screen, so there is no change to wait
  // for. The pause gives the failed answers time to arrive and do whatever they do.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.getByText(shown)).toBeVisible();
});

test('a class that was bought on the school\'s site stands among his own as soon as that closes', async () => {
  const school = useSchool();
  signInAs(school, '1002');
  await renderScreen('UserAllClassroom');
  // Seeing the empty list first proves that the class below comes from the second reading.
  expect(await screen.findByText('您还未加入班级~')).toBeVisible();
  school.reply('/user/classroom', [{id: 31, title: '初级会计 督学班', expiryDay: 90}]);
  await act(async () => phone.emit('webViewGoBackEvent'));
  expect(await screen.findByText('初级会计 督学班')).toBeVisible();
});

test.each([
  ['我的下载', 'openDownloadAll'],
  ['在线客服', 'CustomerServerJump'],
])('a double tap on "%s" asks the host for one page', async (row, operation) => {
  signInAs(useSchool(), '1001');
  await renderScreen('Home');
  await open('我的');
  await userEvent.dblClick(await screen.findByText(row));
  const pages = () => phone.calls.filter((call) => call.operation === operation);
  // The host is called some time after the taps, so the count waits for a first call. Both taps
  // are over by then, and a second request would make it two.
  await waitFor(() => expect(pages()).not.toEqual([]));
  expect(pages()).toHaveLength(1);
});

test('an iPhone\'s host opens the wallet and tells nothing more: the first touch after it brings the new balance', async () => {
  phone.reset('ios');
  localStorage.setItem('Agreement', '1');
  phone.answer('AppSet', 'goToPurchaseVC', undefined);
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('Home');
  await open('我的');
  const wallet = await screen.findByText('钱包');
  await userEvent.dblClick(wallet);
  expect(phone.calls.filter(({operation}) => operation === 'goToPurchaseVC')).toHaveLength(1);
  // The new balance is set only after the wallet was opened, and no event tells the app of it.
  school.reply('/users/balance', 998);
  await waitFor(async () => {
    // The button is pressed without being let go, so no click follows that could open the wallet
    // again. Each try of the wait presses anew until the balance shows.
    await userEvent.pointer({keys: '[MouseLeft>]', target: wallet});
    expect(screen.getByText('998')).toBeVisible();
  });
});

test('a slow sign-out leaves open what the student has opened meanwhile', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  const {store} = await renderScreen('UserSetting');
  // Holds the school's answer back until `answer()` is called, which leaves time to move to
  // another page in between.
  const answer = school.hold('/login/mLogout');
  await userEvent.click(await screen.findByText('安全退出'));
  await act(async () => navigateByName('HomeCategory'));
  answer();
  await waitFor(() => expect(store.getState().app).toMatchObject({login: false}));
  await waitFor(() => expect(phone.calls).toContainEqual({module: 'ImShow', operation: 'logout', args: []}));
  // Looked at last: before the login has ended and the host was told, the route would be right
  // even if signing out moved the student away later.
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeCategory');
});

test('the dialog for a new name hands over what was typed, and its kind; a name that was cancelled is gone', async () => {
  const dialog = createRef<ModifyUserNameHandle>();
  const onCommitValue = jest.fn();
  renderView(<ModifyUserNameModal ref={dialog} onCommitValue={onCommitValue} />);
  const press = (name: string) => userEvent.click(screen.getByRole('button', {name}));
  // Each new opening waits for this, because the typed text is dropped only when the dialog's
  // content has been taken down.
  const gone = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

  act(() => dialog.current?.showOrDismissWithTitle(1, true));
  await userEvent.type(screen.getByRole('textbox', {name: '修改真实姓名'}), '林夏');
  await press('取消');
  await gone();
  // Opened without a kind, the dialog keeps the last one. So the first commit is an empty text
  // with kind 1: the cancelled name is gone, its kind is not.
  act(() => dialog.current?.showOrDismiss());
  await press('确定');
  await gone();
  act(() => dialog.current?.showOrDismissWithTitle(0, true));
  await userEvent.type(screen.getByRole('textbox', {name: '修改昵称'}), '小夏');
  await press('确定');
  expect(onCommitValue.mock.calls).toEqual([['', 1], ['小夏', 0]]);
});
