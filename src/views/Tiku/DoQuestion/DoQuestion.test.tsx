/*
 * Drives the question screen through the real navigation against a simulated school and phone.
 * Each test prepares the school's state, opens a screen, acts through visible buttons, and then
 * checks the current route, the toasts and the requests that the school received. Timing is
 * steered from the test: reply swaps in another answer until the function it returns is called,
 * and hold keeps answers back until released. Both must be set up before the step that sends the
 * request. Fixed pauses stand before checks that something did not happen, where there is no event
 * to wait for.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';

import {PAPER, SUBJECT} from '../../../../school/data/ids';
import {phone} from '../../../host/phone';
import {navigate} from '../../../navigation';
import {navigationRef} from '../../../navigation/navigationRef';
import {Entry, Mode} from '../../../services/questionEnums';
import {renderScreen} from '../../../testing/renderScreen';
import {busy, offline, signInAs, useSchool} from '../../../testing/school';

const subjectID = SUBJECT.accounting;
/**
 * The params below are the common openings; tests spread them and override single fields.
 */
const chapter = {entry: Entry.Chapter, chapterID: 923904, questionTypeID: -1, mode: Mode.All, version: 2, subjectID};
const knowledge = {entry: Entry.Knowledge, knowledgeID: 9239003, subjectID};
const paper = {entry: Entry.ExamMock, id: PAPER.mockExam, subjectID};

/**
 * Collects the toasts since the calls began to be recorded, so an earlier toast still counts when
 * the same text is expected again.
 */
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
const opened = () => navigationRef.getCurrentRoute()?.name;
/**
 * Waits for the element to appear, and the async act lets the resulting updates settle before the
 * next step. Void drops the boolean that fireEvent returns.
 */
const click = async (name: string, role = 'button') => {
  const button = await screen.findByRole(role, {name});
  await act(async () => void fireEvent.click(button));
};
/**
 * Signs in before anything is rendered, so the screens start with student 1001.
 */
function openSchool() {
  const school = useSchool();
  signInAs(school, '1001');
  return school;
}

test('a check-in that is due comes before the way back, once', async () => {
  const school = openSchool();
  // The resource id equals the knowledgeID of the opened questions, which is what makes this
  // check-in due.
  school.state.studyTasks = [{resourceID: 9239003, resourceType: 1, resourceName: '坏账准备'}];
  await renderScreen('Tiku', {subjectID});
  await act(async () => navigate('DoQuestion', {...knowledge, extra: 'StudyPlan'}));
  // Every question is done.
  await click('返回学习计划');
  // Leaving has been asked for, yet the reminder shows first.
  expect(await screen.findByText('坏账准备')).toBeVisible();
  // Slowly, so that the student loses patience.
  const release = school.hold('/checkTaskByResource');
  // The check-in stays unanswered while the refusal already leads back. Its late success may still
  // raise a toast, but the pause and the last check make sure that it doesn't navigate a second
  // time.
  await click('打卡');
  await click('拒绝');
  await waitFor(() => expect(opened()).toBe('Tiku'));
  await act(async () => release());
  await waitFor(() => expect(toasts()).toContain('打卡成功'));
  await act(async () => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(opened()).toBe('Tiku');
});

test('a paper is handed in after the check-in', async () => {
  const school = openSchool();
  school.state.studyTasks = [{resourceID: PAPER.mockExam, resourceType: 6, resourceName: '模拟试卷（二）'}];
  // Compared with a count taken beforehand, so papers already in the bank don't matter.
  const before = school.state.bank.handedIn.length;
  await renderScreen('DoQuestion', paper);
  await click('交卷');
  await click('确认交卷');
  await click('今日不再提醒我', 'checkbox');
  // Confirming alone hands nothing in; the paper is sent once the reminder has been answered, even
  // with a refusal.
  expect(school.state.bank.handedIn).toHaveLength(before);
  await click('拒绝');
  await waitFor(() => expect(opened()).toBe('Transcript'));
  expect(school.state.bank.handedIn).toHaveLength(before + 1);
  expect(school.asked).toContain('POST /api/v1/edu/studyPlan/dontRemindToday');
});

test('a reopened paper has the answers that are still on their way, on a line that never gets through', async () => {
  const school = openSchool();
  await renderScreen('Tiku', {subjectID});
  // Saving an answer would fail, and the hold below even keeps that failure back. The school thus
  // has no answer of the student when the paper is opened again.
  school.reply('/addExamTempRecord', () => Promise.reject({code: 504, msg: ''}));
  const release = school.hold('/addExamTempRecord');
  await act(async () => navigate('DoQuestion', paper));
  fireEvent.click((await screen.findAllByRole('radio'))[0]!);
  await act(async () => phone.back());
  await waitFor(() => expect(opened()).toBe('Tiku'));

  await act(async () => navigate('DoQuestion', paper));
  await click('答题卡');
  // The one answered question can only come from what the app itself kept.
  expect(await screen.findAllByRole('button', {name: /已答/})).toHaveLength(1);
  await click('第1题 已答');
  await click('交卷');
  await click('确认交卷');
  await waitFor(() => expect(opened()).toBe('Transcript'));
  // The hand-in carries the answer along, although saving it never succeeded.
  expect(school.state.bank.handedIn.at(-1)!.sheet.result.doneNum).toBe(1);
  // Lets the held request finish within this test.
  await act(async () => release());
});

test('a paper is no longer one to go on with while the school still takes it in, and hears that once', async () => {
  const school = openSchool();
  await renderScreen('DoQuestion', paper);
  const path = `/examMock/${PAPER.mockExam}/record`;
  // The first of three tries, which fails offline. The second also loses the question about the
  // records, and the third is held in the middle.
  const speak = school.reply(path, offline);
  await click('交卷');
  await click('确认交卷');
  await waitFor(() => expect(toasts()).toContain('网络错误，请检查网络!'));
  speak();
  // Nobody knows yet whether it has arrived.
  const tellRecords = school.reply(`${path}s`, busy);
  await click('交卷');
  await click('确认交卷');
  // Counts two toasts, because the one from the first try is still in the list and would satisfy a
  // plain toContain at once.
  await waitFor(() => expect(toasts().filter((text) => text === '网络错误，请检查网络!')).toHaveLength(2));
  tellRecords();
  const takeIn = school.hold(path);
  await click('交卷');
  await click('确认交卷');
  // Makes sure the third try is under way, so the next check sees the record while the school
  // hasn't answered yet.
  await waitFor(() => expect(school.sent(path)).toHaveLength(3));
  expect(school.state.records.at(-1)!.record).toMatchObject({resourceID: PAPER.mockExam, isComplete: true});
  await act(async () => takeIn());
  await waitFor(() => expect(opened()).toBe('Transcript'));
  // Three tries, but completion was reported once.
  expect(school.sent('/studyComplete')).toHaveLength(1);
});

test.each([500, 400])('a paper that the school does not take in (%i) is still one to go on with', async (code) => {
  const school = openSchool();
  await renderScreen('DoQuestion', paper);
  const speak = school.reply(`/examMock/${PAPER.mockExam}/record`, () => Promise.reject({code, msg: '试卷已更新'}));
  await click('交卷');
  await click('确认交卷');
  await waitFor(() => expect(toasts()).toContain('试卷已更新'));
  // The record is set back after the refusal, so this has to wait; the toast may come earlier.
  await waitFor(() => expect(school.state.records.at(-1)!.record).toMatchObject({resourceID: PAPER.mockExam, isComplete: false}));
  expect(school.sent('/studyComplete')).toHaveLength(1);
  // Until the next try works.
  speak();
  await click('交卷');
  await click('确认交卷');
  await waitFor(() => expect(opened()).toBe('Transcript'));
  expect(school.state.records.at(-1)!.record).toMatchObject({isComplete: true});
});

test('a reminder that comes during the hand-in keeps out of the report\'s way', async () => {
  const school = openSchool();
  school.state.studyTasks = [{resourceID: PAPER.mockExam, resourceType: 6, resourceName: '模拟试卷（二）'}];
  // Held from before the screen opens, so the reminder is still unknown when the student hands in.
  const remind = school.hold('/getCheckRemind');
  await renderScreen('DoQuestion', paper);
  const takeIn = school.hold(`/examMock/${PAPER.mockExam}/record`);
  await click('交卷');
  await click('确认交卷');
  // With the confirmation gone, the hand-in is in progress. Releasing the reminder first and the
  // hand-in second places the reminder exactly between the two.
  await waitFor(() => expect(screen.queryByRole('button', {name: '确认交卷'})).toBeNull());
  await act(async () => remind());
  await act(async () => takeIn());
  await waitFor(() => expect(opened()).toBe('Transcript'));
  expect(screen.queryByText('您可以进行学习计划打卡！')).toBeNull();
});

test('other params under the open screen are another opening, and another student finds none', async () => {
  const school = openSchool();
  const {store} = await renderScreen('DoQuestion', paper);
  await screen.findByRole('timer');
  // The same route name with other params has to open anew. The timer belongs to the paper, so its
  // absence shows that the chapter has taken over.
  await act(async () => navigate('DoQuestion', {...chapter, isClear: true}));
  await screen.findByRole('button', {name: '查看解析'});
  expect(screen.queryByRole('timer')).toBeNull();

  // Compares whole request strings, so similar paths don't count.
  const count = (request: string) => school.asked.filter((each) => each === request).length;
  const lists = () => count('GET /api/v1/chapters/923904/questions');
  expect(lists()).toBe(1);
  signInAs(school, '1002');
  await act(async () => void (await store.dispatch({type: 'app/fetchUserInfo'})));
  await waitFor(() => expect(opened()).toBe('Home'));
  // Still one request: the questions weren't fetched again for the second student on the way to
  // Home.
  expect(lists()).toBe(1);
  expect(count('POST /api/v1/question/chapters/clean')).toBe(1);
});

test('who signs in on the host\'s page above an empty list gets his questions; those of another student close, and hold nobody later', async () => {
  const school = useSchool();
  phone.answer('AppSet', 'canShanYanLogin', '1');
  phone.answer('AppSet', 'shanYanLogin', undefined);
  const {store} = await renderScreen('Tiku', {subjectID});
  // Imitates the host's sign-in. The number of requests so far keeps the tokens of repeated
  // sign-ins apart, and the school has to know a token before the event delivers it.
  const signInByHost = async (uid: string) => {
    const token = `${uid} ${school.asked.length}`;
    school.state.tokens[token] = uid;
    await act(async () => phone.emit('TouristLoginToken', JSON.stringify({status: token})));
  };
  await act(async () => navigate('DoQuestion', chapter));
  await click('立即登录');
  // Who he is gets lost at first.
  const speak = school.reply('/users/info', offline);
  await signInByHost('1001');
  await screen.findByRole('button', {name: '查看解析'});
  speak();
  await act(async () => void (await store.dispatch({type: 'app/fetchUserInfo'})));
  await act(async () => phone.back());

  // Something else tells first that his sign-in has expired.
  school.state.tokens = {};
  const refuse = school.hold('/chapters/923904/questions');
  await act(async () => navigate('DoQuestion', chapter));
  await click('立即登录');
  await signInByHost('1001');
  await act(async () => refuse());
  await screen.findByRole('button', {name: '查看解析'});

  // False while the questions are open and true once they have closed, so the block doesn't
  // outlast the screen.
  expect(store.getState().app).toMatchObject({canCancel: false});
  await signInByHost('1002');
  await waitFor(() => expect(opened()).toBe('Tiku'));
  expect(store.getState().app).toMatchObject({canCancel: true});
});

test('who has answered free questions as a visitor and signs in over them has his answers kept, once', async () => {
  const school = useSchool();
  const {store} = await renderScreen('DoQuestion', {entry: Entry.Free, subjectID});
  // Lists the tokens of the posted answers in order. One is expected from before the sign-in and
  // one more with the token "his".
  const tokens = () => school.sent('/question/record').flatMap(({path, token}) => (path.startsWith('POST') ? [token] : []));
  fireEvent.click((await screen.findAllByRole('radio'))[0]!);
  await waitFor(() => expect(tokens()).toEqual(['']));
  school.state.tokens.his = '1002';
  await act(async () => void (await store.dispatch({type: 'app/visitorLogin', payload: {token: 'his'}})));
  await waitFor(() => expect(tokens()).toEqual(['', 'his']));
  expect(school.state.bank.notebooks['1002']!.answers.size).toBe(1);
  await act(async () => void (await store.dispatch({type: 'app/fetchUserInfo'})));
  await act(async () => phone.back());
  // Gives a repeated upload time to show itself before the count is checked.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(tokens()).toHaveLength(2);
});

test('who is not shown the questions of another student gets away from them unasked', async () => {
  const school = openSchool();
  school.state.studyTasks = [{resourceID: 9239003, resourceType: 1, resourceName: '坏账准备'}];
  const {store} = await renderScreen('Tiku', {subjectID});
  await act(async () => void (await store.dispatch({type: 'app/fetchUserInfo'})));
  await act(async () => navigate('DoQuestion', {...knowledge, extra: 'StudyPlan'}));
  await screen.findByText('返回学习计划');
  await act(async () => void (await store.dispatch({type: 'app/logout'})));
  // The new student's details can't be loaded, so the screen has to let go without them. The due
  // task from above would bring up the reminder if leaving still asked for it.
  school.reply('/users/info', () => Promise.reject({code: 400, msg: ''}));
  await act(async () => void (await store.dispatch({type: 'app/visitorLogin', payload: {token: signInAs(school, '1002')}})));
  await act(async () => navigationRef.goBack());
  expect(opened()).toBe('Tiku');
});

test('a paper that is open elsewhere is taken back, although a check-in is due, with the time that was left', async () => {
  const school = openSchool();
  school.state.studyTasks = [{resourceID: PAPER.mockExam, resourceType: 6, resourceName: '模拟试卷（二）'}];
  await renderScreen('Tiku', {subjectID});
  await act(async () => navigate('DoQuestion', paper));
  // Both screens have the same route name, so the key is what shows that a new one has taken its
  // place.
  const untouched = navigationRef.getCurrentRoute()?.key;
  // This refusal brings up the offer to move the paper to this device. Lifting it later lets the
  // answer through to the new attempt.
  const speak = school.reply('/addExamTempRecord', () => Promise.reject({code: 10001, msg: ''}));
  // In the first second, before the clock has moved.
  fireEvent.click((await screen.findAllByRole('radio'))[0]!);
  await click('切换至此设备答题');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.key).not.toBe(untouched));
  expect(opened()).toBe('DoQuestion');

  // The refused answer comes along.
  speak();
  const attempt = () => school.state.bank.attempts.at(-1)!;
  await waitFor(() => expect(attempt().answers.size).toBe(1));
  // Guards against the attempt starting with no time, or too little, when the clock hadn't ticked
  // yet.
  expect(attempt().remainTime).toBeGreaterThan(5390);
});

test('a reopened practice leads back to its question bank; another type opens in its place', async () => {
  const school = openSchool();
  await renderScreen('DoQuestion', {...chapter, fromContinueLearning: true, isClear: true});
  await click('答题卡');
  await click('选择题型');
  await click('判断题');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toMatchObject({questionTypeID: 4, selectQuestionTypeList: [1, 2, 3, 4, 8]}));
  // If the flag travelled along, the screen that opens in place of this one would clear the
  // answers once more; the count below expects a single clearing.
  expect(navigationRef.getCurrentRoute()?.params).not.toHaveProperty('isClear');
  expect(school.asked.filter((request) => request.endsWith('/chapters/clean'))).toHaveLength(1);
  await screen.findByRole('button', {name: '查看解析'});
  await act(async () => phone.back());
  // The test opened the questions directly, so there was no question bank beneath them to return
  // to.
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Tiku', params: {subjectID, fromContinueLearning: true}}));
});

test.each([
  [{code: 403, msg: ''}, '尚未购买', true],
  [{code: 41002, msg: '请先购买初级会计题库'}, '请先购买初级会计题库', true],
  [{code: 41001, msg: ''}, '题库已经过期，去学习其他课程吧~', true],
  [{code: 404, msg: ''}, ' 暂无数据', false],
  [{code: 504, msg: ''}, '网络错误，请重试！', false],
  [{code: 500, msg: '服务器开小差了'}, '服务器开小差了', false],
  [{code: 200, result: null}, ' 暂无数据', false],
])('a list that the school answers with %j says why, and never stays loading', async (reply, text, stays) => {
  // Each row holds the answer, the text expected and whether the screen stays. If it stays, the
  // text is on the screen; otherwise it comes as a toast and the screen closes, for which the last
  // wait allows three seconds.
  const school = openSchool();
  await renderScreen('Tiku', {subjectID});
  // The code travels in the body of the response, not as its HTTP status.
  school.reply('/chapters/923904/questions', () => Response.json(reply));
  await act(async () => navigate('DoQuestion', chapter));
  if (stays) expect(await screen.findByText(text)).toBeVisible();
  else await waitFor(() => expect(toasts()).toContain(text));
  await waitFor(() => expect(opened()).toBe(stays ? 'DoQuestion' : 'Tiku'), {timeout: 3000});
  // An alert would lie over the next test, too.
  if (screen.queryByText('回首页')) await click('回首页');
});

test.each([
  [403, '尚未购买'],
  [41001, '题库已经过期，去学习其他课程吧~'],
])('who has gone on to another screen hears of a list that is refused with %i when he is back', async (code, text) => {
  const school = openSchool();
  await renderScreen('Tiku', {subjectID});
  school.reply('/chapters/923904/questions', () => Promise.reject({code, msg: ''}));
  // The refusal is prepared and then held, so it arrives while the other screen is in front.
  const answer = school.hold('/chapters/923904/questions');
  await act(async () => navigate('DoQuestion', chapter));
  await act(async () => navigate('AssociatedMobile'));
  await act(async () => answer());
  // Without the pause the absence check could pass before a misplaced alert had a chance to show.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.queryByText(text)).toBeNull();
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText(text)).toBeVisible();
  if (screen.queryByText('回首页')) await click('回首页');
});

test('homework whose notice names no subject counts under the present one', async () => {
  openSchool();
  await renderScreen('Tiku', {subjectID});
  // The bank opened before sets the present subject, which has to replace the 0 by the time the
  // report opens.
  await act(async () => navigate('DoQuestion', {entry: Entry.ClassHomework, id: PAPER.homework, type: 7, subjectID: 0}));
  await click('交卷');
  await click('确认交卷');
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Transcript', params: {subjectID}}));
});

test('who closes the offer to buy goes back; who tries the question bank gets its free questions', async () => {
  const school = openSchool();
  // As by a link: the app has no current subject.
  await renderScreen('UserSetting');
  school.reply('/chapters/923904/questions', () => Promise.reject({code: 403, msg: ''}));
  await act(async () => navigate('DoQuestion', chapter));
  await screen.findByText('尚未购买');
  // Going back with the offer open must leave the question screen too, not just the offer.
  await act(async () => phone.back());
  await waitFor(() => expect(opened()).toBe('UserSetting'));

  await act(async () => navigate('DoQuestion', chapter));
  await click('立即体验');
  await screen.findByText('当前题目全部完成了..');
  // The pause would reveal a late closing of the free questions, left over from dismissing the
  // offer. Their subject must come from the chapter's params, as the app has none.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({entry: 'Free', subjectID});
});

test('a paper that is handed in while another screen opens gives its place to the report', async () => {
  openSchool();
  await renderScreen('DoQuestion', paper);
  await click('交卷');
  // Fires directly instead of through click, whose async act would let the hand-in go on before
  // the other screen opens.
  fireEvent.click(await screen.findByRole('button', {name: '确认交卷'}));
  // The sheet is still on its way out.
  await act(async () => navigate('UserSetting'));
  // Reads the nested stack in order. The report has to replace the questions beneath UserSetting
  // instead of landing on top of it.
  const stack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({name}) => name);
  await waitFor(() => expect(stack()).toEqual(['Tab', 'Transcript', 'UserSetting']));
});

test('a reviewed paper has nothing to hand in, and points at no button for it', async () => {
  openSchool();
  await renderScreen('DoQuestion', {entry: Entry.ExamMockRecord, examId: PAPER.mockExam, recordId: 1, subjectID, isAnalysisMode: true});
  // A multiple choice with a single option chosen.
  await click('第9题 答错');
  await waitFor(() => expect(screen.queryByRole('button', {name: '第9题 答错'})).toBeNull());
  // Gives a guide time to appear before its absence is checked.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 600)));
  for (const guide of ['点查看解析提交答案哦！', '点我提交答案']) expect(screen.queryByText(guide)).toBeNull();
});

test('a favourite whose status got lost is asked for again, and not kept twice', async () => {
  const school = openSchool();
  const speak = school.reply('/question/collected/', () => Promise.reject({code: 504, msg: '网络错误'}));
  await renderScreen('DoQuestion', {...chapter, chapterID: 923901, notShowLastQuestion: true});
  // Takes the question ids from the ends of the status requests, then marks each as a favourite at
  // the school. The app couldn't learn this, because the status requests failed.
  const asked = school.sent('/question/collected/').map(({path}) => Number(path.split('/').at(-1)));
  asked.forEach((id) => school.state.bank.notebooks['1001']!.favourites.add(id));
  await click('收藏');
  await waitFor(() => expect(toasts()).toContain('网络错误'));
  speak();
  await click('收藏');
  await screen.findByRole('button', {name: '已收藏'});
  // The second click found out that the question was already kept, so nothing was posted.
  expect(school.sent('/question/favorites')).toEqual([]);
  await click('已收藏');
  await click('收藏');
  await screen.findByRole('button', {name: '已收藏'});
  // The first letter is left out so that the search matches both "unFavorites" and "favorites",
  // which differ in its case.
  expect(school.sent('avorites').map(({path}) => path)).toEqual(['POST /api/v1/question/unFavorites', 'POST /api/v1/question/favorites']);
});

test.each([
  ['a chapter', chapter, '0'],
  ['the daily practice, of which the school keeps no record', {entry: Entry.QuestionDay, subjectID, day: '2027-01-03'}, null],
])('whoever leaves the app in %s: what the next start goes on with', async (_, params, mark) => {
  openSchool();
  await renderScreen('DoQuestion', params);
  await screen.findByRole('button', {name: '答题卡'});
  // The test DOM can't be put in the background, so the property is faked just for the event and
  // restored right after, before other code reads it.
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  visibility.mockRestore();
  await act(async () => new Promise((resolve) => setTimeout(resolve, 20)));
  // The mark is "0" for the chapter and absent for the daily practice.
  expect(localStorage.getItem('continueLearning')).toBe(mark);
});

test('the answer card of a large book of mistakes draws no more than what is in sight, and a little ahead', async () => {
  const school = openSchool();
  school.reply('/errorQuestion', Array.from({length: 2000}, (_, index) => ({id: index + 1, questTypeID: 1, content: '', isDone: 0, answers: []})));
  await renderScreen('DoQuestion', {entry: Entry.AllErrorQuestion, mode: Mode.WrongTopic, subjectID});
  await click('答题卡');
  const circles = await screen.findAllByLabelText(/^第\d+题/);
  // Out of 2000 questions more than 60 must be drawn, so the sheet isn't left half empty, but
  // fewer than 400.
  expect(circles.length).toBeGreaterThan(60);
  expect(circles.length).toBeLessThan(400);
});
