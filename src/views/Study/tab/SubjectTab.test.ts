/*
 * Drives a `SubjectTab` without any view against a simulated school whose answers can be held
 * back, refused or cut off. `openTab` gives each test a tab whose category list has come; the test
 * then chooses subjects and reads `tab.state`. What the tab offers for sale is caught in the
 * shared `offers` array. Many cases depend on the order of steps: an answer must be held or
 * refused before the call that asks for it.
 */
import {waitFor} from '@testing-library/react';

import {CATEGORY, CLASS, COURSE, SUBJECT} from '../../../../school/data/ids';
import {phone} from '../../../host/phone';
import {busy, offline, signInAs, useSchool} from '../../../testing/school';
import {studyProductStore} from '../../../utils/storage/tikuStores';
import {storeDispatcher} from '../../../utils/storeDispatcher';
import {SubjectTab} from './SubjectTab';

const offers: object[] = [];
// Takes the navigator's place, so that an offer ends up as a payload in `offers` instead of
// opening something.
storeDispatcher.setTopLevelNavigator((({payload}: {payload: object}) => void offers.push(payload)) as never);
// Emptied in place, because the navigator above keeps pushing into this same array.
beforeEach(() => void offers.splice(0));

/** The tab of a student, once the school has said what there is to choose. */
async function openTab(uid = '1001') {
  const school = useSchool();
  signInAs(school, uid);
  const tab = new SubjectTab(uid);
  const close = tab.open();
  await waitFor(() => expect(tab.state.plmCategory).toHaveLength(2));
  const find = (examID: number, subjectID: number) => {
    const category = tab.state.plmCategory!.find((each) => each.examID === examID)!;
    return [category, category.subjects.find((each) => each.subjectID === subjectID)!] as const;
  };
  const courses = () => tab.state.studyRecordList.map(({id}) => id);
  return {school, tab, close, find, courses};
}

test('the first choice is asked for, kept, and found again', async () => {
  const {tab, close, find, courses} = await openTab();
  expect(tab.state.showMenu).toBe(true);
  tab.choose(...find(CATEGORY.junior, SUBJECT.accounting));
  // Checked without waiting: a choice closes the drawer and starts loading within the call itself.
  expect(tab.state).toMatchObject({showMenu: false, loading: true});
  await waitFor(() => expect(tab.state.arrivals).toBe(1));
  await waitFor(() => expect(tab.state).toMatchObject({classID: CLASS, userLevel: 1}));
  expect(courses()).toEqual([COURSE.accounting]);
  expect(offers).toEqual([]);
  close();

  // A second tab with the same uid stands for the next start of the app: it shares nothing with
  // the first but the storage.
  const again = new SubjectTab('1001');
  again.open();
  await waitFor(() => expect(again.state.studyRecordList).toHaveLength(1));
  expect(again.state).toMatchObject({showMenu: false, selectedSubject: {subjectID: SUBJECT.accounting}});

  // An earlier edition of the app kept the ids as texts.
  for (const key of ['new_study_category1001', 'new_study_subject1001']) {
    const kept = (await studyProductStore.get<string>(key))!;
    // Puts quotes round the digits after each key ending in ID, so `"examID":7` becomes
    // `"examID":"7"`. The choice is looked up with `===`, so ids left as texts would match nothing
    // and the drawer would open.
    await studyProductStore.set(key, kept.replace(/(ID":)(\d+)/g, '$1"$2"'));
  }
  again.refresh();
  // The expected state is also the present one, so `waitFor` would succeed at once and prove
  // nothing.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(again.state).toMatchObject({showMenu: false, selectedSubject: {subjectID: SUBJECT.accounting}});
});

test('nothing of the subject left behind shows, whether its answers come late or the new one\'s fail', async () => {
  const {school, tab, find, courses} = await openTab();
  tab.choose(...find(CATEGORY.junior, SUBJECT.accounting));
  await waitFor(() => expect(courses()).toEqual([COURSE.accounting]));

  const release = school.hold('studyCourse/');
  const before = school.sent('studyCourse/').length;
  tab.refresh();
  // At least four requests of the refresh must be under way before the subject changes; they
  // become the late answers.
  await waitFor(() => expect(school.sent('studyCourse/').length).toBeGreaterThan(before + 3));
  // Lets new requests through while those already held stay held, so law is answered before the
  // older accounting requests.
  school.holdNoMore();
  tab.chooseSubject(find(CATEGORY.junior, SUBJECT.law)[1]);
  expect(tab.state).toMatchObject({classID: 0, studyRecordList: [], recentLive: []});
  await waitFor(() => expect(courses()).toEqual([COURSE.law]));
  release();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(courses()).toEqual([COURSE.law]);

  // The same failure has two outcomes: a refresh of the same subject keeps its courses, but a new
  // choice has been emptied first and shows the error.
  const speak = school.reply('studyCourse/', busy);
  tab.refresh();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(courses()).toEqual([COURSE.law]);
  tab.choose(...find(CATEGORY.intermediate, SUBJECT.finance));
  await waitFor(() => expect(tab.state.reading.error).toMatchObject({msg: '服务繁忙'}));
  expect(tab.state).toMatchObject({classID: 0, studyRecordList: [], livePlayBackArr: [], loading: false});
  // Accounting and law have arrived, finance has not. It counts as the third only when a refresh
  // brings its answers.
  expect(tab.state.arrivals).toBe(2);
  speak();
  tab.refresh();
  await waitFor(() => expect(courses()).toEqual([COURSE.finance]));
  expect(tab.state.reading).toEqual({loading: false});
  await waitFor(() => expect(tab.state.arrivals).toBe(3));
});

test('a bad line never makes a student look like one without courses, and his way to the drawer asks again', async () => {
  const {school, tab} = await openTab();
  const speak = school.reply('getCat', busy);
  tab.refresh();
  await waitFor(() => expect(phone.calls.map(({args}) => args[0])).toContain('服务繁忙'));
  expect(tab.state.plmCategory).toHaveLength(2);
  speak();
  const lists = () => school.sent('getCat').length;
  const before = lists();
  // The failed list makes the first opening ask again. By the second, the error is gone and the
  // list is filled, so the count rises by one only.
  tab.toggleMenu();
  await waitFor(() => expect(tab.state.listing).toEqual({loading: false}));
  tab.toggleMenu();
  expect(lists()).toBe(before + 1);
});

test('a section that got lost is not empty, also when all else has come', async () => {
  const {school, tab, find} = await openTab();
  const speak = school.reply('getCourseListGroupBySubject', busy);
  tab.choose(...find(CATEGORY.junior, SUBJECT.accounting));
  await waitFor(() => expect(tab.state.replays.error).toMatchObject({msg: '服务繁忙'}));
  // The replays keep an error of their own, apart from that of the main reading.
  expect(tab.state.reading.error).toBeUndefined();
  speak();
  tab.refresh();
  await waitFor(() => expect(tab.state.livePlayBackArr).toHaveLength(1));
  expect(tab.state.replays).toEqual({loading: false});
});

test('what belongs to the class waits until the school has named it, and asks again after a lost answer', async () => {
  const {school, tab, find} = await openTab();
  const speak = school.reply('studyClassInfo', busy);
  tab.choose(...find(CATEGORY.junior, SUBJECT.accounting));
  await waitFor(() => expect(tab.state.studyRecordList).toHaveLength(1));
  const opened: number[] = [];
  // The first question was refused, so `inClass` asks once more, is refused again and never calls
  // `open`. After `speak` the same path gets the class.
  await tab.inClass((id) => opened.push(id));
  expect(opened).toEqual([]);
  speak();
  await tab.inClass((id) => opened.push(id));
  expect(opened).toEqual([CLASS]);
});

test('a choice whose purchase has changed is asked for anew', async () => {
  const {school, tab, find} = await openTab();
  tab.choose(...find(CATEGORY.intermediate, SUBJECT.economicLaw));
  await waitFor(() => expect(tab.state.arrivals).toBe(1));
  // The choice was made with `isBuy` false and the newer list says true. This choice was not made
  // while a list was on its way, so the difference drops it.
  school.state.purchases.push({uid: '1001', goodsID: 505, time: ''});
  tab.refresh();
  await waitFor(() => expect(tab.state).toMatchObject({showMenu: true, selectedSubject: null}));
});

const ofCategory = (tab: SubjectTab, id: number) => tab.state.selectedCategory!.subjects.find(({subjectID}) => subjectID === id)!;
const bought = {showMenu: false, selectedSubject: {subjectID: SUBJECT.economicLaw, isBuy: true}};
/**
 * For claims that something does not happen, where there is no change to wait for.
 */
const moment = () => new Promise((resolve) => setTimeout(resolve, 50));

test.each([
  ['on a slow line', true],
  ['when the line is back after a dead spot', false],
])('%s a subject that the student has just bought is his', async (_, isSlow) => {
  const {school, tab, close, find} = await openTab();
  tab.choose(...find(CATEGORY.intermediate, SUBJECT.finance));
  await waitFor(() => expect(tab.state.arrivals).toBe(1));
  // Booked after the tab has read its list, so the tab still takes economicLaw for a subject not
  // owned.
  school.state.purchases.push({uid: '1001', goodsID: 505, time: ''});
  const answer = isSlow ? school.hold('getCat') : school.reply('getCat', offline);
  tab.refresh();
  await moment();
  if (!isSlow) answer();
  // Chosen while a list is on its way, or starting one after the failure. Such an early choice
  // takes over the newer `isBuy` instead of being dropped.
  tab.chooseSubject(ofCategory(tab, SUBJECT.economicLaw));
  // He looks at another app meanwhile.
  tab.reread();
  answer();
  await waitFor(() => expect(tab.state).toMatchObject(bought));
  tab.chooseSubject(ofCategory(tab, SUBJECT.finance));
  close();

  // The next start finds it, too.
  school.reply('', offline);
  const again = new SubjectTab('1001');
  again.open();
  await waitFor(() => expect(again.state.selectedSubject).toMatchObject({subjectID: SUBJECT.finance}));
  // The category from storage was saved again after the newer list had come, so economicLaw is
  // already marked as bought in it.
  again.chooseSubject(ofCategory(again, SUBJECT.economicLaw));
  await moment();
  expect(again.state).toMatchObject(bought);
  expect(offers).toEqual([]);
});

test('the offer of a subject comes before the tour, also when it waits for the list', async () => {
  const {school, tab, find} = await openTab();
  const answer = school.hold('getCat');
  tab.refresh();
  tab.choose(...find(CATEGORY.intermediate, SUBJECT.economicLaw));
  await waitFor(() => expect(tab.state.loading).toBe(false));
  await moment();
  // The subject's own answers are in, but both the offer and the arrival wait for the held list.
  expect([offers.length, tab.state.arrivals]).toEqual([0, 0]);
  answer();
  await waitFor(() => expect([offers.length, tab.state.arrivals]).toEqual([1, 1]));
});

test('nothing is offered any more to who has left the tab before the list came', async () => {
  const {school, tab, close, find} = await openTab();
  const answer = school.hold('getCat');
  tab.refresh();
  tab.choose(...find(CATEGORY.intermediate, SUBJECT.economicLaw));
  // `offer` is already waiting for the list here; afterwards it finds the tab closed and gives up.
  close();
  answer();
  await moment();
  expect(offers).toEqual([]);
});

test('a subject that the school books only after his return is the student\'s once he taps it', async () => {
  const {school, tab, find} = await openTab();
  tab.choose(...find(CATEGORY.intermediate, SUBJECT.finance));
  await waitFor(() => expect(tab.state.arrivals).toBe(1));
  school.state.purchases.push({uid: '1001', goodsID: 505, time: ''});
  // No refresh is needed: tapping a subject marked as not owned asks for the list by itself.
  tab.chooseSubject(ofCategory(tab, SUBJECT.economicLaw));
  await waitFor(() => expect(tab.state).toMatchObject(bought));
  expect(offers).toEqual([]);
});

test('a subject that is not owned offers itself once, until an owned one has been chosen in the drawer', async () => {
  const {tab, find} = await openTab();
  const [category, economicLaw] = find(CATEGORY.intermediate, SUBJECT.economicLaw);
  const finance = find(CATEGORY.intermediate, SUBJECT.finance);
  const offer = {value: true, tryItNowNoAction: true, categoryIDFromStudy: CATEGORY.intermediate};
  tab.choose(...finance);
  // `choose` makes choice 1, these taps 2 and 3. Each waiting offer compares its number with the
  // current one, so only that of choice 3 goes through. The tap after the pause finds the offer
  // already made.
  tab.chooseSubject(economicLaw);
  tab.chooseSubject(economicLaw);
  await moment();
  tab.chooseSubject(economicLaw);
  await moment();
  expect(offers).toEqual([offer]);
  tab.choose(category, economicLaw);
  await moment();
  expect(offers).toEqual([offer, offer]);
  // Any choice in the drawer allows offers again; finance is owned and offers nothing itself, so
  // the next tap in the row makes the third.
  tab.choose(...finance);
  tab.chooseSubject(economicLaw);
  await moment();
  expect(offers).toEqual([offer, offer, offer]);
});
