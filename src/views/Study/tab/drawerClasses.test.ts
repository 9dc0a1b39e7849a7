/*
 * Checks the order of the drawer, the refusals and the mark of a new class. The code under test
 * compares with the real clock, so deadlines and ages are reckoned from the moment the tests load,
 * while the dates that merely set an order are fixed.
 */
import {chinaTime} from '../../../utils/dates/chinaTime';
import {inDrawerOrder, isNew, refusalOf} from './drawerClasses';

const HOUR = 3_600_000;
const inHours = (hours: number) => chinaTime(Date.now() + hours * HOUR);
const [past, ahead] = [inHours(-1), inHours(1)];
const own = (id: number, createdAt: string, more = {}) => ({
  ...{id, title: `班级${id}`, status: 'published', deadline: '', createdAt, catId: 2, manageModule: 0, serviceClassId: 0, groupId: '', groupName: ''},
  ...more,
});

test('the newest classes come first, those that nobody can join last, and those whose students have moved not at all', () => {
  // Closed with a way on, so deadline and flag decide: class 2 has ended and sinks, class 4 is
  // flagged and drops out, class 5 keeps its place among the open ones because the text '0' counts
  // as unset.
  const closed = {status: 'closed', migartionFlag: 1};
  const rows = inDrawerOrder([
    own(1, '2026-01-01 00:00:00'),
    own(2, '2026-02-01 00:00:00', {...closed, deadline: past}),
    own(3, '2026-03-01 00:00:00'),
    own(4, '2026-04-01 00:00:00', {...closed, flag: '1'}),
    own(5, '2026-02-15 00:00:00', {...closed, deadline: ahead, flag: '0'}),
    own(6, '2026-05-01 00:00:00', {status: 'closed', migartionFlag: 0}),
    own(7, '2026-03-01 00:00:00'),
  ]);
  // A negative id stands for `isBottom`. Classes 3 and 7 began at the same time and keep the order
  // they were given in, as the sort is stable.
  expect(rows.map(({id, isBottom}) => (isBottom ? -id : id))).toEqual([3, 7, 5, 1, -6, -2]);
});

test.each([
  ['an open one', {}, undefined],
  ['past its end, whatever else holds', {deadline: past, status: 'closed', flag: 1, migartionFlag: 1}, 'ended'],
  ['without an end', {deadline: '0000-00-00 00:00:00'}, undefined],
  ['closed for good', {status: 'closed', deadline: ahead, migartionFlag: '0'}, 'closed'],
  ['left by this student already', {status: 'closed', flag: 1, migartionFlag: 1}, 'moved'],
  ['closed, with a way on', {status: 'closed', flag: 0, migartionFlag: 1}, undefined],
])('the choice of a class: %s', (_, one, refusal) => {
  expect(refusalOf(one)).toBe(refusal);
});

// An hour's distance from the limit of 24 keeps the result steady while the test runs. A class
// that begins in an hour has a negative age and isn't new yet.
test.each([[-23, true], [-25, false], [1, false]])('a class of %i hours is new: %s', (hours, fresh) => {
  expect(isNew({createdAt: inHours(hours)})).toBe(fresh);
});
