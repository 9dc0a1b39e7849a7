/*
 * Plays through the life of a ClassTab against the test school: choosing a class, coming back,
 * being moved out of a closed one, and failures in between. Each test begins with openTab, which
 * signs a student in and waits for his lists. With hold an answer is kept back until its release
 * is called, and with reply an answer is replaced, so that races and refusals come in a fixed
 * order. What happened is read from the tab's state, from the requests the school has received and
 * from the toasts on the phone.
 */
import {waitFor} from '@testing-library/react';

import {classes} from '../../../../school/data/catalogue';
import {CLASS, COURSE, EXAM, OTHER_CLASS} from '../../../../school/data/ids';
import {phone} from '../../../host/phone';
import {busy, offline, signInAs, useSchool} from '../../../testing/school';
import {studyProductStore} from '../../../utils/storage/tikuStores';
import {ClassTab} from './ClassTab';

const closed = classes.find(({id}) => id === OTHER_CLASS.closed)!;
/**
 * `closed` is the catalogue's own object and not a copy. One test gives it other targets, so the
 * first ones are kept here and put back after each test; otherwise the tests that follow would
 * find two.
 */
const {movesTo} = closed;
afterEach(() => {
  closed.movesTo = movesTo;
});
/**
 * The first argument of each showToast call so far, in order.
 */
const toasts = () => phone.calls.filter(({operation}) => operation === 'showToast').map(({args}) => args[0]);
/**
 * For what must not happen: waitFor can show that something came, but that nothing came needs a
 * stretch of real time.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, 50));

/** A tab whose lists have arrived. */
async function openTab(uid = '1001', isPartner = false) {
  const school = useSchool();
  signInAs(school, uid);
  const tab = new ClassTab(uid, isPartner);
  tab.open();
  // The helpers below look a class up in studyClass, which has to be filled before a test may
  // choose from it.
  await waitFor(() => expect(tab.state.listing.loading).toBe(false));
  const choose = (id: number) => tab.categoryClicked({type: 'class', item: tab.state.studyClass.find((one) => one.id === id)!});
  const courses = () => tab.state.studyRecordList.map(({id}) => id);
  return {school, tab, choose, courses};
}

test('a class is asked for, kept, and comes with its notice', async () => {
  const {tab, choose, courses} = await openTab();
  expect(tab.state.showMenu).toBe(true);
  choose(CLASS);
  await waitFor(() => expect(courses()).toEqual([COURSE.accounting, COURSE.law]));
  await waitFor(() => expect(tab.state).toMatchObject({showMenu: false, classID: CLASS, manageModule: 1, userLevel: 1, bulletin: {title: '本周直播安排'}}));
  // The choice is kept under the student's uid, where a later refresh finds it.
  await expect(studyProductStore.get('1001')).resolves.toMatchObject({id: CLASS});
});

test('late answers of another class are dropped, and a failure leaves none of its courses under the new title', async () => {
  const {school, tab, choose, courses} = await openTab();
  const release = school.hold(`class/${CLASS}/`);
  choose(CLASS);
  // Several requests for the first class are under way before the second is chosen, so there are
  // late answers to be dropped.
  await waitFor(() => expect(school.sent(`class/${CLASS}/`).length).toBeGreaterThan(2));
  choose(OTHER_CLASS.intermediate);
  await waitFor(() => expect(courses()).toEqual([COURSE.intermediate, COURSE.finance]));
  // Released after the second class has its courses: coming last, the answers of the first would
  // win if they were let in.
  release();
  await pause();
  expect(tab.state).toMatchObject({classID: OTHER_CLASS.intermediate, manageModule: 0, bulletin: undefined});
  expect(courses()).toEqual([COURSE.intermediate, COURSE.finance]);

  // The tab still shows the two courses of the other class here. When the new ones fail to come,
  // the list has to be empty and not keep those.
  school.reply('learnInfo', busy);
  choose(CLASS);
  await waitFor(() => expect(tab.state).toMatchObject({classID: CLASS, loading: false}));
  expect(courses()).toEqual([]);
});

test('the student of a closed class is taken to the only other one, once, however often he comes back meanwhile', async () => {
  const {school, tab, choose} = await openTab();
  const release = school.hold('checkIsClose');
  choose(closed.id);
  await waitFor(() => expect(school.sent('checkIsClose')).toHaveLength(1));
  // Comes back while the check is still held. The single addMigrationCourse below shows that this
  // did not start a second move.
  tab.refresh();
  await pause();
  release();
  await waitFor(() => expect(tab.migration.state.result?.newClass.title).toBe('2026 初级会计职称 暑期班'));
  expect(school.sent('addMigrationCourse')).toHaveLength(1);
  // The whole record, not only what the move has told.
  await waitFor(() => expect(tab.state.curClass).toMatchObject({id: OTHER_CLASS.nextJunior, groupId: 'class-2026-summer'}));
  await expect(studyProductStore.get('1001')).resolves.toMatchObject({id: OTHER_CLASS.nextJunior});
  expect(tab.state.studyClass.map(({id}) => id)).not.toContain(closed.id);
});

test('who comes back to the app sees how far he is now, and nothing opens that he has closed', async () => {
  const {school, tab, choose} = await openTab();
  const release = school.hold('bulletinModal');
  choose(CLASS);
  await waitFor(() => expect(school.sent('bulletinModal')).toHaveLength(1));
  // Rereads while the notice is still on its way; it has to arrive all the same, and as one
  // arrival.
  tab.reread();
  release();
  await waitFor(() => expect(tab.state).toMatchObject({arrivals: 1, bulletin: {title: '本周直播安排'}}));
  tab.closeBulletin();
  tab.closePopup();
  tab.select('录播');
  // Counted before the reread, as coming back must not check again whether the class is closed.
  const checks = school.sent('checkIsClose').length;
  // The lesson's id is made from the course's: a course 12 would give 1209.
  const lessonID = COURSE.accounting * 100 + 9;
  school.state.watched.push({uid: '1001', lessonID, progress: 40, time: ''});
  // The lists now come back empty and the subject's figures fail, yet the watched lesson must show
  // up in the records.
  school.reply('studyResource', {class: [], course: []});
  school.reply(`subjects/${EXAM.junior}/info`, busy);
  const told = toasts().length;
  tab.reread();
  await waitFor(() => expect(tab.state).toMatchObject({studyClass: [], studyRecordList: [{lastLessonID: lessonID}, {}]}));
  await pause();
  expect(tab.state).toMatchObject({section: '录播', showMenu: false, bulletin: undefined, popup: undefined, loading: false, arrivals: 1});
  expect(school.sent('checkIsClose')).toHaveLength(checks);

  school.reply('', offline);
  tab.reread();
  // A failed reread is noted in the listing, while the two records stay and the number of toasts
  // is the same as before.
  await waitFor(() => expect(tab.state.listing.error).toBeDefined());
  await pause();
  expect(tab.state.studyRecordList).toHaveLength(2);
  expect(toasts()).toHaveLength(told);
});

test('a closed class is left also where an earlier edition of the app kept its id as a text', async () => {
  const {tab} = await openTab();
  // The id is a text here and a number in the lists, so a strict comparison of the two would not
  // find the closed class.
  await studyProductStore.set('1001', {id: String(closed.id), title: closed.title});
  tab.refresh();
  await waitFor(() => expect(tab.state.classID).toBe(OTHER_CLASS.nextJunior));
});

test('a student is told that he has been moved before the tour may begin', async () => {
  const {school, tab, choose, courses} = await openTab();
  const release = school.hold('returnMigration');
  choose(closed.id);
  await waitFor(() => expect(school.sent('returnMigration')).toHaveLength(1));
  await waitFor(() => expect(courses()).not.toEqual([]));
  await pause();
  // The new class already has its courses, since moveTo changes the class before it asks for the
  // wording. The arrival still waits for that answer.
  expect(tab.state.arrivals).toBe(0);
  release();
  await waitFor(() => expect(tab.state.arrivals).toBe(1));
  expect(tab.migration.state.result).toBeDefined();
});

test('who has opened another class while he was being moved stays there', async () => {
  const {school, tab, choose} = await openTab();
  const release = school.hold('addMigrationCourse');
  choose(closed.id);
  await waitFor(() => expect(school.sent('addMigrationCourse')).toHaveLength(1));
  // Opens another class while the move is under way. The move is still told when it is done, but
  // it must not pull him away from here.
  choose(CLASS);
  await waitFor(() => expect(tab.state.classID).toBe(CLASS));
  release();
  await waitFor(() => expect(tab.migration.state.result).toBeDefined());
  expect(tab.state).toMatchObject({classID: CLASS, curClass: {id: CLASS}});
});

test('of several classes he chooses one; what he chose before a refusal is not chosen for the next class', async () => {
  // Two targets, so the chooser opens in place of a direct move. The data keep this order, 35 and
  // then 31.
  closed.movesTo = [OTHER_CLASS.nextJunior, CLASS];
  const {school, tab, choose} = await openTab();
  const {migration} = tab;
  choose(closed.id);
  await waitFor(() => expect(migration.state).toMatchObject({isVisible: true, selectIndex: -1, data: [{classroomId: 35}, {classroomId: 31}]}));
  migration.choose(1);
  const speak = school.reply('addMigrationCourse', busy);
  // Refused with index 1 chosen. The sheet closes, and the next showWithClassId has to set the
  // choice back to -1.
  await migration.startRemoveClass();
  expect(migration.state).toMatchObject({isVisible: false, showLoading: false});
  expect(toasts()).toContain('服务繁忙');

  speak();
  tab.refresh();
  await waitFor(() => expect(migration.state).toMatchObject({isVisible: true, selectIndex: -1}));
  // Nothing is chosen now, so this ends in the toast about an empty target and sends no move.
  await migration.startRemoveClass();
  expect(toasts()).toContain('迁移目标为空');
  migration.choose(0);
  await migration.startRemoveClass();
  await waitFor(() => expect(tab.state).toMatchObject({title: '2026 初级会计职称 暑期班', classID: OTHER_CLASS.nextJunior}));
});

test('a class that has ended is refused, and the drawer stays', async () => {
  const {tab} = await openTab();
  // A copy with a deadline in the past, so the record in the tab's own list stays as it is.
  const item = {...tab.state.studyClass[0]!, deadline: '2020-01-01 00:00:00'};
  tab.categoryClicked({type: 'class', item});
  await waitFor(() => expect(toasts()).toEqual(['此班级已经过期,请重新选择']));
  expect(tab.state).toMatchObject({showMenu: true, loading: false, classID: 0});
});

test('a bad line leaves the lists as they are; the school\'s word that there is nothing empties them', async () => {
  const {school, tab} = await openTab();
  const speak = school.reply('studyResource', busy);
  tab.refresh();
  await waitFor(() => expect(toasts()).toContain('服务繁忙'));
  expect(tab.state.studyClass.length).toBeGreaterThan(0);
  speak();
  // A real answer with nothing in it, unlike the failure above, so now the lists have to become
  // empty.
  school.state.purchases = [];
  tab.refresh();
  await waitFor(() => expect(tab.state.studyClass).toEqual([]));
  // toEqual passes over undefined fields, so this also holds where the error is present but
  // undefined.
  expect(tab.state.listing).toEqual({loading: false});
});

test('a class that was chosen on another page closes the drawer that asked for one', async () => {
  const {tab} = await openTab('1003', true);
  expect(tab.state.showMenu).toBe(true);
  // Written straight into the store, as another page would do it, so the tab learns of the class
  // from its refresh.
  await studyProductStore.set('1003', {id: OTHER_CLASS.partner, title: '院校合作班'});
  tab.refresh();
  await waitFor(() => expect(tab.state).toMatchObject({showMenu: false, classID: OTHER_CLASS.partner}));
});

test('a partner\'s student sees the figures of his subject, and no replays are asked for', async () => {
  const {school, tab, choose} = await openTab('1003', true);
  choose(OTHER_CLASS.partner);
  expect(tab.state.showMenu).toBe(false);
  await waitFor(() => expect(tab.state.studyRecordList).toHaveLength(1));
  // Joins all requests into one text, so that neither name may occur anywhere in it.
  expect(school.asked.join()).not.toMatch(/getCourseListGroupBySubject|getStudyPlanStatus/);
});
