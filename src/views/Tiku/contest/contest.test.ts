/*
 * Checks the pure rules behind the contest cards: the phase of a moment, the texts of the two
 * buttons, and the counting of a subscriber.
 */
import {examButton, mainText, phaseOf, subscribed, type Activity} from './activity';

const activity = {id: 1, mockName: '', startTime: '', endTime: '', subscriberNum: 8, isSubscribed: false, mockID: 2, mockRecordID: 0} as const;

// Both ends belong to the exam: 12:00:00 is still phase 2, and a second later it is 3.
test.each([
  ['09:59:59', 1],
  ['10:00:00', 2],
  ['12:00:00', 2],
  ['12:00:01', 3],
])('at %s the phase is %s', (clock, phase) => {
  expect(phaseOf('2024-03-05 10:00:00', '2024-03-05 12:00:00', new Date(`2024-03-05T${clock}`).getTime())).toBe(phase);
});

// The first row has a finished result before the start: the phase outranks the result there, so
// nothing opens yet.
test.each([
  [1, 2, true, '等待考试', '已预约', false],
  [1, 0, false, '等待考试', '预约', false],
  [2, 0, false, '立即考试', '考试进行中', true],
  [2, 1, false, '继续考试', '考试进行中', true],
  [2, 2, false, '查看报告', '已完成考试，查看报告', true],
  // The report can still be read.
  [3, 2, false, '查看报告', '考试已结束', true],
] as const)('phase %i, result %i, subscribed %s: %s, %s', (statusTime, mockResultStatus, isSubscribed, small, main, opens) => {
  const item: Activity = {...activity, statusTime, mockResultStatus, isSubscribed};
  expect([examButton(item), mainText(item)]).toMatchObject([{text: small, opens}, main]);
});

// The second call finds the item subscribed and returns it unchanged, so 8 becomes 9 and not 10.
test('a subscriber is counted once, also when the school counts him meanwhile', () => {
  const item: Activity = {...activity, statusTime: 1, mockResultStatus: 0};
  expect(subscribed(subscribed(item))).toMatchObject({isSubscribed: true, subscriberNum: 9});
});
