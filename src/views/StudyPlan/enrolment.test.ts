/*
 * Pins down the rules behind the enrolment form and its agreements by calling plain functions,
 * with no screen rendered. The form checks return the message for the first thing missing, or
 * undefined when nothing is. The subject tests feed each result into the next call, because a
 * choice is a value that every toggle returns anew. The remaining tables pair a stored value with
 * the text shown for it.
 */
import {dotted, lastClaimDay, stateOf} from './agreements/states';
import {maskedNumber} from './application/maskedNumber';
import {missingParticular, missingTime, type Particulars} from './application/missing';
import {codeOf, dayHoursOf, labelOf, regionText} from './application/options';
import {chosenSubjects, storedChoice, toggleCategory, toggleSubject, withAllSubjects, withoutSubject} from './application/subjects';

/**
 * A complete set of answers. Each row below changes at most one of them, so the expected message
 * can come from that change alone.
 */
const answers: Particulars = {
  name: '林小夏',
  idCard: '330106199606010028',
  educationLevelID: '本科',
  majorName: '会计学',
  preparationNum: '第1次',
  accountWorkYears: '未从事会计相关工作',
  preparationCity: '北京市',
};

// Both 18 and 15 characters pass as an identity number, and a small x may end it. Seventeen
// characters fail, and so does month 13 in 19961301.
test.each([
  [{}, false, '请选择报考（备考）科目'],
  [{name: ''}, true, '请输入您的姓名'],
  [{idCard: ''}, true, '请输入身份证号码'],
  [{idCard: '33010619960601002'}, true, '请输入正确的身份证号码'],
  [{idCard: '330106199613010028'}, true, '请输入正确的身份证号码'],
  [{idCard: '33010619960601002x'}, true, undefined],
  [{idCard: '330106960001002'}, true, undefined],
  [{preparationCity: ''}, true, '请选择报考（备考）地区'],
  [{}, true, undefined],
])('with %j and subjects %s the form says %s', (change, hasSubjects, message) =>
  expect(missingParticular({...answers, ...change}, hasSubjects)).toBe(message),
);

test('the second page wants a time, a service, and hours for each exam', () => {
  // Hours on Saturday alone are enough for an exam; 0 counts as none.
  const exam = (saturday: number) => ({examName: '中级会计职称', days: dayHoursOf({saturday})});
  // Time and service are both empty here, and the time is asked for first.
  expect(missingTime({alertTime: '', service: '', exams: []})).toBe('请选择学习提醒');
  expect(missingTime({alertTime: '20:00', service: '', exams: []})).toBe('请选择报班最关注的服务');
  expect(missingTime({alertTime: '20:00', service: '督学服务', exams: [exam(2), exam(0)]})).toBe('请选择中级会计职称每天学习时间');
  expect(missingTime({alertTime: '20:00', service: '督学服务', exams: [exam(2)]})).toBeUndefined();
});

test('0 is an answer for the years of work alone', () => {
  expect([labelOf('accountWorkYears', '0'), labelOf('preparationNum', 0), labelOf('accountWorkYears', '')]).toEqual(['未从事会计相关工作', '', '']);
  expect(codeOf('accountWorkYears', '未从事会计相关工作')).toBe(0);
});

// The stored text is a JSON list. Equal neighbours, as for a city that is its own province, are
// shown once; 0 and empty text give no region.
test.each([
  ['["北京市","北京市"]', '北京市'],
  ['["浙江省","杭州市"]', '浙江省 杭州市'],
  ['0', ''],
  ['', ''],
])('the region %s reads %j', (stored, text) => expect(regionText(stored)).toBe(text));

describe('exams and subjects', () => {
  const junior = {id: 2, name: '初级', shortName: '初级', children: [{id: 21, name: '实务'}, {id: 22, name: '法'}]};
  const middle = {id: 3, name: '中级', shortName: '中级', children: [{id: 31, name: '实务'}, {id: 32, name: '财管'}]};
  const none = {selectList: [], selectItem: []};

  test('the junior exam is taken whole', () => {
    const chosen = toggleCategory(none, junior);
    expect(chosen.selectItem).toEqual([21, 22]);
    // A single subject of this exam cannot be dropped: the tap leaves the choice equal to what it
    // was.
    expect(toggleSubject(chosen, 21, 2)).toEqual(chosen);
    expect(toggleCategory(chosen, junior)).toEqual(none);
  });

  test('an exam needs a subject, and the answer follows the order of the list', () => {
    const open = toggleCategory(none, middle);
    // The exam itself comes back, not a copy, so that the caller can name it.
    expect(withoutSubject(open)).toBe(middle);
    const chosen = toggleSubject(toggleSubject(open, 32, 3), 31, 3);
    // Taps are kept in their order, 32 before 31, while the labels follow the exam's own list.
    expect(chosen.selectItem).toEqual([32, 31]);
    expect(chosenSubjects(chosen).map(({label}) => label)).toEqual(['中级·实务', '中级·财管']);
  });

  test('a stored choice can be changed to a subject that it does not hold', () => {
    // The stored exam holds subject 31 alone. Its full list has to be put back first, or 32 could
    // not be found.
    const stored = withAllSubjects(storedChoice([{...middle, children: [{id: 31, name: '实务'}]}]), [junior, middle]);
    const changed = toggleSubject(toggleSubject(stored, 31, 3), 32, 3);
    expect(withoutSubject(changed)).toBeUndefined();
    expect(chosenSubjects(changed).map(({label}) => label)).toEqual(['中级·财管']);
  });
});

// Three characters stay in front and four at the end, with six stars between them whatever the
// length. Seven characters have nothing left to hide.
test.each([
  ['330106199606010028', '330******0028'],
  ['33010619960601002X', '330******002X'],
  ['330106960001002', '330******1002'],
  ['1234567', '1234567'],
])('%s is hidden as %s', (number, hidden) => expect(maskedNumber(number)).toBe(hidden));

// A day that the earlier month lacks becomes its last one: 31 March gives 28 February. January
// goes back into the year before.
test('claims end a month before the insurer says', () => {
  expect(['2026-06-30 00:00:00', '2026-03-31', '2026-01-15', undefined].map(lastClaimDay)).toEqual(['2026.05.30', '2026.02.28', '2025.12.15', '']);
  expect(dotted('2026-03-01 10:00:00')).toBe('2026.03.01');
});

test('an agreement is always accepted; an insurance has its states', () => {
  expect([{type: 1, status: 5}, {type: 2, status: 4}, {type: 2, status: 9}].map((paper) => stateOf(paper)?.word)).toEqual(['已同意', '理赔期', undefined]);
});
