/*
 * Opens the dialogs that stand above the app and checks when they show, what puts them away and
 * where their buttons lead. Two tests draw dialogs alone with `renderView`; the others start the
 * app on 'AddressManger', a screen that serves only as the place beneath, so that a later route or
 * a changed stack tells what a button did. Dialogs open by an event, a dispatch or
 * `showNotPurchased`, the school answers the requests, and `phone` plays the host and records what
 * is asked of it. The small helpers look at the page when they are called, and those that look for
 * a dialog expect a single one.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {GOODS, PRODUCT, SUBJECT} from '../../../../school/data/ids';
import UpdateDialogModal from '../../../components/UpdateDialog/UpdateDialogModal';
import {phone} from '../../../host/phone';
import {navigationRef} from '../../../navigation/navigationRef';
import {showNotPurchased} from '../../../shared/study/showNotPurchased';
import {renderScreen} from '../../../testing/renderScreen';
import {renderView} from '../../../testing/renderView';
import {signInAs, useSchool} from '../../../testing/school';
import {emit, listen} from '../../../utils/events';
import {AgreementDialog} from './AgreementDialog';
import {SignStudyPlanDialog} from './SignStudyPlanDialog';

/**
 * `getByRole` throws when no button or more than one has the name, so a press also proves that
 * exactly one is there.
 */
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));
const pressBeside = () => fireEvent.click(screen.getByRole('dialog').querySelector('[aria-hidden]')!);
/**
 * Waits instead of looking once, because a closed dialog may still be drawn for a moment.
 */
const gone = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
const place = () => navigationRef.getCurrentRoute();
/**
 * Keeps the order of the calls, and leaves out other modules so that the exact lists below don't
 * depend on them.
 */
const operations = () =>
  phone.calls.filter(({module}) => ['PermissionsRequestTool', 'WeChat'].includes(module)).map(({operation}) => operation);

test('an update waits until the iPhone student has consented; the host starts its libraries after that', async () => {
  phone.reset('ios');
  const school = useSchool((state) => void (state.version.versionCode = '3.6.0'));
  renderView(
    <>
      <AgreementDialog />
      <UpdateDialogModal isNeedShow />
    </>,
  );
  expect(await screen.findByRole('dialog', {name: '隐私政策'})).toBeVisible();
  // The update has been found by now. Without this wait, the single dialog expected below could
  // just mean that the answer was still on its way.
  await waitFor(() => expect(localStorage.getItem('haveUpdate')).toBe('{"haveUpdate":true}'));
  // Neither the back key nor a press beside the card may stand in for consent.
  act(phone.back);
  pressBeside();
  expect(screen.getAllByRole('dialog')).toHaveLength(1);
  expect(operations()).toEqual(['openDelayInitSDK']);

  press('同意');
  // The second press meets the button before the dialog has gone; the school must still hear of
  // one consent only.
  press('同意');
  expect(await screen.findByRole('dialog', {name: '更新通知'})).toBeVisible();
  expect(localStorage.getItem('Agreement')).toBe('1');
  expect(school.state.consents['']).toEqual([500, 12]);
  expect(school.asked.filter((path) => path.endsWith('/consentAgreement'))).toHaveLength(1);
  // The list runs from the start of the test: its first entry was there before consent, the other
  // three follow in this order.
  expect(operations()).toEqual(['openDelayInitSDK', 'registerApp', 'removeDelayInitSDK', 'initAllLibarySDK']);
});

test('agreements wait for the student until they are signed or skipped, and come back when their number changes', async () => {
  const onSkip = jest.fn();
  const skips = listen('clickSkipImmediately', onSkip);
  // Only the ids are filled in, as the number of agreements is what this test varies.
  const wait = (...ids: number[]) => ({unAgreedArticleList: ids.map((id) => ({id}))});
  const {app, dispatch} = renderView(<SignStudyPlanDialog isReady />, wait(1, 2));
  const change = (...ids: number[]) => act(() => dispatch({type: 'app/updateState', payload: wait(...ids)}));

  press('跳过');
  await waitFor(() => expect(onSkip).toHaveBeenCalledTimes(1));
  // Other agreements, but two as before, so the skip still holds. The next change leaves one, and
  // although 4 was already in the list, the dialog returns: the count decides, not the ids.
  change(3, 4);
  expect(screen.queryByRole('dialog')).toBeNull();
  change(4);
  expect(screen.getByRole('dialog')).toBeVisible();
  // Changes one field of the user and keeps the rest; the dialog must go although one agreement is
  // still unsigned.
  act(() => dispatch({type: 'app/updateState', payload: {user: {...app().user, isQELTA: true}}}));
  await gone();
  // The listener doesn't belong to the rendered tree, so it has to be taken off by hand.
  skips.remove();
});

test('an expired sign-in can be put away, except above the answering screen, where back leads Home', async () => {
  useSchool();
  const {store} = await renderScreen('AddressManger');
  // Several refused requests can report the same expiry, hence two events and one text.
  const expire = async () => {
    act(() => emit('TokenOverdue'));
    act(() => emit('TokenOverdue'));
    expect(await screen.findAllByText('抱歉，登录已过期')).toHaveLength(1);
  };
  await expire();
  const answer = jest.fn();
  // The answer comes through the callback during `emit` itself, so nothing has to be awaited.
  emit('getTokenOverdue', answer);
  expect(answer).toHaveBeenCalledWith(true);
  pressBeside();
  await gone();
  expect(place()?.name).toBe('AddressManger');

  // From here `canCancel` is false: the backdrop gets no handler, and the back key runs `leave`,
  // which closes and goes Home.
  act(() => void store.dispatch({type: 'app/canCancelLoginDialog', payload: {value: false}}));
  await expire();
  pressBeside();
  expect(screen.getByRole('dialog')).toBeVisible();
  act(phone.back);
  await gone();
  expect(place()?.name).toBe('Home');
});

test('an expired sign-in is no matter any more once the host\'s own page has brought another', async () => {
  const {state} = useSchool();
  await renderScreen('AddressManger');
  act(() => emit('TokenOverdue'));
  await screen.findByText('抱歉，登录已过期');
  // The school must know the token before the host hands it over; it stands for student 1001. No
  // button is pressed afterwards: `useSignedIn` closes the dialog.
  state.tokens.anew = '1001';
  act(() => phone.emit('TouristLoginToken', '{"status":"anew"}'));
  await gone();
});

test('an iPhone, which has no back key, leads Home from an expired sign-in above the answering screen, too', async () => {
  phone.reset('ios');
  useSchool();
  const {store} = await renderScreen('AddressManger');
  act(() => void store.dispatch({type: 'app/canCancelLoginDialog', payload: {value: false}}));
  act(() => emit('TokenOverdue'));
  // This button is drawn only on iOS and only when the dialog can't be cancelled, so both settings
  // above are needed.
  fireEvent.click(await screen.findByRole('button', {name: '返回首页'}));
  await waitFor(() => expect(place()?.name).toBe('Home'));
});

test('an offer to buy gives way to an expired sign-in', async () => {
  useSchool();
  await renderScreen('AddressManger');
  act(() => showNotPurchased());
  await screen.findByText('尚未购买');
  act(() => emit('TokenOverdue'));
  await screen.findByText('抱歉，登录已过期');
  // `gone` would never succeed here, since the dialog of the expired sign-in stays open. The two
  // are told apart by their text.
  await waitFor(() => expect(screen.queryByText('尚未购买')).toBeNull());
});

test('an expired sign-in leads a partner\'s student to his tabs while the school still hears of the sign-out', async () => {
  const school = useSchool();
  signInAs(school, '1003');
  const {store} = await renderScreen('AddressManger');
  // His record has to arrive while his token still counts; once the tokens are emptied the school
  // would refuse it.
  await act(() => store.dispatch({type: 'app/fetchUserInfo'}) as unknown as Promise<void>);
  // The sign-out is never answered in this test, so the way to his tabs can't depend on that
  // answer.
  school.hold('/mLogout');
  school.state.tokens = {};
  act(() => void store.dispatch({type: 'app/canCancelLoginDialog', payload: {value: false}}));
  act(() => void store.dispatch({type: 'app/checkLogin'}));
  await screen.findByText('抱歉，登录已过期');
  act(phone.back);
  await gone();
  // `leave` asks for 'Home', but this student's tabs are others, and he must land on one of them.
  expect(place()?.name).toBe('QELTAStudy');
});

// One row for each way through `purchase`. The second row's class names goods other than the bank,
// so `productId` stays undefined. The third finds no goods and falls back on the stored category,
// 2. The fourth has category 7 and skips the requests. The last column counts how often
// 'AddressManger' is left in the stack: 0 where the goods replace it, 1 where `navigate` puts the
// list above it.
test.each([
  ['its subject is known', SUBJECT.accounting, {}, 'GoodsDetail', {goodId: GOODS.accountingBank, productId: PRODUCT.juniorBank}, 0],
  ['its class is sold by other goods', SUBJECT.economicLaw, {}, 'GoodsDetail', {goodId: GOODS.economicLawBank, productId: undefined}, 0],
  ['the subject has no goods', 9, {}, 'GoodList', {examId: 2}, 0],
  ['a category is given', SUBJECT.accounting, {categoryIDFromStudy: 7}, 'GoodList', {examId: 7}, 1],
])('"立即购买" when %s', async (_, subjectID, prompt, name, params, screensBelow) => {
  useSchool().reply(`/subjects/${SUBJECT.economicLaw}/classroom`, {id: GOODS.juniorClass, productID: PRODUCT.juniorClass});
  localStorage.setItem('CATEGORY', '{"id":2}');
  const {store} = await renderScreen('AddressManger');
  act(() => void store.dispatch({type: 'app/MODIFYSUBJECTID', payload: {subjectID}}));
  act(() => showNotPurchased({tip: '题库已到期', ...prompt}));
  expect(await screen.findByText('题库已到期')).toBeVisible();

  press('立即购买');
  await waitFor(() => expect(place()).toMatchObject({name, params}));
  await gone();
  // The first root route holds the stack of screens in its own nested state.
  const main = navigationRef.getRootState()?.routes[0]?.state;
  expect(main?.routes.filter((route) => route.name === 'AddressManger')).toHaveLength(screensBelow);
});

test('"立即体验" opens the free questions of the subject, or only closes the prompt', async () => {
  useSchool();
  const {store} = await renderScreen('AddressManger');
  // Without a subject "立即体验" returns early and leaves the prompt open.
  act(() => void store.dispatch({type: 'app/MODIFYSUBJECTID', payload: {subjectID: 1}}));
  act(() => showNotPurchased({tryItNowNoAction: true}));
  press('立即体验');
  await gone();
  expect(place()?.name).toBe('AddressManger');

  // Asked without the option this time: the earlier `tryItNowNoAction` must not linger, or the
  // press would only close the prompt again.
  act(() => showNotPurchased());
  press('立即体验');
  await waitFor(() => expect(place()?.name).toBe('DoQuestion'));
  expect(place()?.params).toEqual({questionTypeID: -1, mode: -1, subjectID: 1, entry: 'Free', categoryID: -1});
});
