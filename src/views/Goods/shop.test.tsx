/*
 * Runs whole shop screens against a simulated school and phone, and checks what a student sees,
 * what the school was asked and what the phone was told to do. A test changes the school's state
 * or overrides a reply, opens a screen, then taps and waits for text. Where the order of answers
 * matters, a reply is held back and released later. The function that reply() returns is called
 * when the school is to answer normally again.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {timeText} from '../../../school/clock';
import {CATEGORY, COURSE, GOODS, PACKAGE, PRODUCT} from '../../../school/data/ids';
import {phone} from '../../host/phone';
import {navigationRef} from '../../navigation/navigationRef';
import {renderScreen} from '../../testing/renderScreen';
import {busy, offline, signInAs, useSchool} from '../../testing/school';

/**
 * Takes the last match, because screens below the front one stay in the document and come earlier
 * in it. It waits for the text to appear first.
 */
const press = async (name: string) => fireEvent.click((await screen.findAllByText(name)).at(-1)!);
/**
 * Looks at the first match only, so it suits texts that no hidden screen shows before the front
 * one; shown() below looks at the last.
 */
const seen = (text: string | RegExp) => waitFor(() => expect(screen.getAllByText(text)[0]).toBeVisible());
const top = () => navigationRef.getCurrentRoute()?.name;
/**
 * The calls made to the phone under one operation name, in their order; used to count and read
 * toasts.
 */
const told = (operation: string) => phone.calls.filter((call) => call.operation === operation);
/**
 * The first argument, as text, of each call to a web page module. Orders are confirmed on web
 * pages, so this list shows which orders were opened and how often.
 */
const openedPages = () => phone.calls.filter(({module}) => /WebViewAct|WebServer/.test(module)).map(({args}) => String(args[0]));

// Calls recorded by one test would otherwise be counted in the next.
beforeEach(() => phone.reset('android'));

test('products of a filter that was left do not come back under the next one', async () => {
  const school = useSchool();
  school.reply('/orders/product/list', {list: [{id: 1, name: '系统班的课', productType: 1}]});
  // The product list is held until the student has moved on to the packages, so that its answer
  // arrives late.
  const release = school.hold('/orders/product/list');
  await renderScreen('GoodList', {examId: CATEGORY.junior});
  await press('学习套餐');
  await seen('初级会计 全科学习套餐');
  // Released inside act, so that React has dealt with the late answer before the next line looks
  // for its product.
  await act(async () => release());
  expect(screen.queryByText('系统班的课')).toBeNull();
  await press('初级会计 全科学习套餐');
  await waitFor(() => expect(top()).toBe('PackageDetail'));
});

// Category 999 is not in the shop, so the tab 推荐 has to be selected. The first answer is a
// refusal, and speak() lifts it before the retry is tapped.
test('a category that the shop does not have opens what it recommends; without categories one can try again', async () => {
  const speak = useSchool().reply('/distribute/examType', busy);
  await renderScreen('GoodList', {examId: 999});
  const retry = await screen.findByText('重试');
  speak();
  fireEvent.click(retry);
  expect(await screen.findByRole('tab', {name: '推荐'})).toHaveAttribute('aria-selected', 'true');
  await seen('初级会计 智能题库');
});

test('other goods never keep the discount of the last ones', async () => {
  // A running discount starts at timeText(1) and ends at timeText(-1): the argument counts back
  // from now, so a negative one lies ahead.
  const running = {goodsID: GOODS.juniorClass, price: '999', start: timeText(1), end: timeText(-1)};
  const school = useSchool((state) => void (state.discounts = [running]));
  await renderScreen('GoodsDetail', {goodId: GOODS.juniorClass, productId: PRODUCT.juniorClass});
  await seen('限时折扣');
  // From here on the discount request fails. Choosing 督学班 must therefore drop the old discount
  // without any answer that says so, and show the plain price 1980.
  school.reply('discountActivity', busy);
  await press('立即购买');
  fireEvent.click(await screen.findByRole('radio', {name: '督学班'}));
  fireEvent.click(screen.getByRole('button', {name: '关闭'}));
  await seen('请选择 督学班');
  await waitFor(() => expect(screen.queryByText('限时折扣')).toBeNull());
  await seen('1980');
});

/** The page in front is drawn last; Home lies hidden below it. */
const shown = (text: string) => waitFor(() => expect(screen.getAllByText(text).at(-1)).toBeVisible());
/**
 * Stands for the return from another app: the page hears that its visibility has changed.
 */
const comeBack = () => act(async () => void document.dispatchEvent(new Event('visibilitychange')));

// The school has no discount when the screen opens, so 1280 is shown first. Nothing but the return
// happens before 777 is expected.
test.each([
  ['Home', undefined],
  ['GoodList', {examId: CATEGORY.junior}],
] as const)('%s shows the price of a sale that has begun while the student was in another app', async (name, params) => {
  const school = useSchool((state) => void (state.discounts = []));
  await renderScreen(name, params);
  await shown('1280');
  school.state.discounts = [{goodsID: GOODS.juniorClass, price: '777', start: timeText(1), end: timeText(-1)}];
  await comeBack();
  await shown('777');
});

test('a price that got lost when it was read anew comes with the line', async () => {
  const school = useSchool((state) => void (state.discounts = []));
  await renderScreen('GoodsDetail', {goodId: GOODS.juniorClass});
  await shown('1280');
  school.state.discounts = [{goodsID: GOODS.juniorClass, price: '777', start: timeText(1), end: timeText(-1)}];
  // The replies must fail before the student comes back, so that the fresh read of the price is
  // the one that gets lost.
  const speak = school.reply('', offline);
  await comeBack();
  // Leaves the failed read time to finish. Only then does the school answer again and the
  // connection event arrive, so 777 can come only from a new read. The loss itself must raise no
  // toast.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  speak();
  act(() => phone.emit('connection', 'cellular'));
  await shown('777');
  expect(told('showToast')).toEqual([]);
});

// Opens goods by their own number without a productId. The recorded paths must then hold no coupon
// or comment request, even after the comments tab was opened.
test('a product without variants is ordered at once, and one without its number asks for no coupons and comments', async () => {
  const {asked} = useSchool();
  await renderScreen('GoodsDetail', {goodId: 521});
  await press('立即购买');
  await waitFor(() => expect(openedPages()).toEqual([expect.stringMatching(/confirm\/goods\/id\/521\?/)]));
  await press('评价');
  await seen('暂无评价');
  expect(asked.filter((path) => /coupon|comment/.test(path))).toEqual([]);
});

test('a product of which only the name is known opens, and is not called free; a lost timetable is not an empty one', async () => {
  // Neither a price nor the attributes of the goods are given, so the screen has to cope with the
  // gaps and must not show ¥0.
  const product = {info: {name: '初级会计 全科班'}, attributes: [{id: 1, name: '科目'}], goods: [{id: 521}]};
  const school = useSchool();
  school.reply('/product/521/info', product);
  school.reply('/goods/courseList', busy);
  await renderScreen('GoodsDetail', {goodId: 521, productId: PRODUCT.juniorClass});
  await seen('初级会计 全科班');
  await waitFor(() => expect(screen.getByText('七天保价协议 · 退款协议')).toBeVisible());
  expect(screen.queryByText(/¥\s*0/)).toBeNull();
  await press('课表');
  await seen('重试');
  expect(screen.queryByText('暂无课程')).toBeNull();
});

test('a coupon whose answer got lost is taken', async () => {
  const school = useSchool();
  signInAs(school, '1001');
  await renderScreen('GoodsDetail', {goodId: GOODS.economicLawClass, productId: PRODUCT.economicLawClass});
  await press('领券');
  // The school books the coupon first and then the connection fails: the student owns it, though
  // the app only sees an error.
  school.reply('couponReceive', () => {
    school.state.coupons.add('1001 801');
    return offline();
  });
  fireEvent.click((await screen.findAllByRole('button', {name: '点击领取'}))[0]!);
  await seen('可用商品');
});

// A null product ends in 商品不存在, unlike a null package in the next test, which can still be ordered
// by its number.
test('a product that the school tells nothing of is none', async () => {
  useSchool().reply('/product/521/info', null);
  await renderScreen('GoodsDetail', {goodId: 521});
  await seen('商品不存在');
});

test('a package that the school tells nothing of can still be ordered, by a double tap once', async () => {
  useSchool().reply('/orders/packages/', null);
  await renderScreen('PackageDetail', {productId: PACKAGE.junior});
  const order = [expect.stringMatching(new RegExp(`package/id/${PACKAGE.junior}\\?`))];
  await press('立即报名');
  await waitFor(() => expect(openedPages()).toEqual(order));
  await press('立即报名');
  // Gives a second order time to show up before the list is compared again; without the wait the
  // check would pass too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(openedPages()).toEqual(order);
});

// Both a refusal and an answer with an empty film address must end in a toast and on the screen
// before.
test.each([
  ['is refused', busy, '服务繁忙'],
  ['has no film', {url: ''}, '该课程暂时不能试听'],
])('a lesson that %s says so and leads back; until then there is a way back', async (_, answer, text) => {
  const school = useSchool();
  school.reply('getLessonInfo', answer);
  const release = school.hold('getLessonInfo');
  await renderScreen('ChatOnline');
  // Opened on top of ChatOnline, so that there is a screen to go back to. While the answer is
  // held, the heading must already be visible.
  await act(async () => navigationRef.navigate('GoodVideoLandscape', {courseId: COURSE.accounting, lessonId: 1}));
  expect(await screen.findByRole('heading', {name: '试听课程'})).toBeVisible();
  await act(async () => release());
  await waitFor(() => expect(top()).toBe('ChatOnline'));
  expect(JSON.stringify(told('showToast'))).toContain(text);
});

test('without the name of the account nothing is copied; the tap asks for it again', async () => {
  const speak = useSchool().reply('wechatInfo', busy);
  const copied: string[] = [];
  // The clipboard is replaced by a list, so the test can see what was copied and that nothing was.
  Object.assign(navigator, {clipboard: {writeText: async (text: string) => void copied.push(text)}});
  await renderScreen('ChatOnline');
  // The first toast comes from opening the screen and the second from the tap, which shows that
  // the tap asks again.
  await waitFor(() => expect(told('showToast')).toHaveLength(1));
  await press('点击复制微信关注公众号');
  await waitFor(() => expect(told('showToast')).toHaveLength(2));
  expect([copied, screen.queryByText('提示')]).toEqual([[], null]);

  speak();
  await press('点击复制微信关注公众号');
  await screen.findByLabelText('公众号二维码');
  await press('点击复制微信关注公众号');
  await waitFor(() => expect(copied).toEqual([expect.stringMatching(/.+/)]));
});
