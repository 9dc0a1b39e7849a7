/*
 * Checks the small pure functions behind the account's pages: progress, exams, dates, addresses
 * and shared question banks. They need no screen and no school; values go in and results are
 * compared, with the edge cases next to the plain ones.
 */
import {dateOfWheels, wheelNames} from '../../utils/dates/pickerDates';
import {getUserInfoProgress} from './me/getUserInfoProgress';
import {areaWheels, findArea, missingIn} from './profile/address';
import {dayOf, monthOf} from './profile/dates';
import {toggleExam} from './profile/toggleExam';
import {expiryOf, inPairs, maskedName, titleOf} from './share/banks';

const none = '0001-01-01 00:00:00';
const names = {avatar: 'a', nickname: 'b', mobile: 'c', name: 'd'};
const ids = {sex: 1, educationLevelID: 1, majorID: '7', companyTypeID: 1, userIndustryID: 1, jobRankID: 1, currentExamType: 2};

// The percentages fit fourteen equal parts, rounded down. Dates that are absent count as filled,
// so {} has 2 of 14, which is 14%, while the two "none" dates bring it to 0. The four names make
// it 6 of 14, or 42%; the seven ids make it 13, or 92%; a passed exam completes it.
test.each([
  [14, {}],
  [0, {birthday: none, graduationTime: none}],
  [42, {...names}],
  [50, {...names, sex: 2}],
  [92, {...names, ...ids}],
  [100, {...names, ...ids, passedExamIDList: [1]}],
])('a profile is filled in to %i%%', (percent, info) => expect(getUserInfoProgress(info)).toBe(percent));

test('"none passed" stands alone among the passed exams', () => {
  expect(toggleExam([3], -2)).toEqual([-2]);
  expect(toggleExam([-2], 5)).toEqual([5]);
  expect(toggleExam([3, 5], 3)).toEqual([5]);
  expect(toggleExam([5], 5)).toEqual([]);
});

test('dates go to the wheels without zeros and come back with them', () => {
  expect([dayOf(none), dayOf('1990-03-05 00:00:00'), monthOf('2012-06-01 00:00:00')]).toEqual(['', '1990-03-05', '2012-06']);
  expect(wheelNames('1990-03-05')).toEqual(['1990', '3月', '5日']);
  expect(dateOfWheels(['1990', '3月', '5日'])).toBe('1990-03-05');
  expect(dateOfWheels(['2012', '6月'])).toBe('2012-06');
});

test('a place has its numbers, and 0 for what the list does not know', () => {
  const area = [{id: 1, name: '浙江省', cityList: [{id: 2, name: '杭州市', districtList: [{id: 3, name: '西湖区'}]}]}];
  expect(areaWheels(area)).toEqual([{浙江省: [{杭州市: ['西湖区']}]}]);
  expect(findArea(area, ['浙江省', '杭州市', '西湖区'])).toMatchObject({provinceID: 1, cityID: 2, districtID: 3});
  // The district is looked up inside the city that was found. With an unknown city its id is 0
  // too, although 西湖区 exists elsewhere in the list; the names come back as they were given.
  expect(findArea(area, ['浙江省', '宁波市', '西湖区'])).toMatchObject({provinceID: 1, cityID: 0, districtID: 0, city: '宁波市'});
});

test('an address is asked for piece by piece', () => {
  const address = {name: '', mobile: '', province: '', city: '', district: '', detail: ''};
  expect(missingIn(address)).toBe('请输入手机号码');
  expect(missingIn({...address, mobile: '1'})).toBe('请输入收件人');
  // A space is enough to count as filled in, since only an empty value is asked for.
  expect(missingIn({...address, mobile: '1', name: ' '})).toBe('请输入详细地址');
  expect(missingIn({...address, mobile: '1', name: ' ', detail: '1'})).toBe('请输入省市区');
  expect(missingIn({...address, mobile: '1', name: ' ', detail: '1', provinceID: 1})).toBeUndefined();
});

test('shared question banks have their names and ends, and strangers half a name', () => {
  const bank = {id: 1, title: '自选题库', deadLine: none};
  // Index 0 replaces the bank's own title, index 4 keeps it.
  expect([titleOf(bank, 0), titleOf(bank, 4)]).toEqual(['初级精品题库', '自选题库']);
  // The years lie far from today on both sides, so the expected texts don't depend on when the
  // test runs.
  expect([none, '2020-01-31 10:00:00', '2999-01-31 10:00:00'].map(expiryOf)).toEqual(['未开通', '2020.01.31已到期', '2999.01.31到期']);
  expect([maskedName('沈佳宁'), maskedName('13800000001')]).toEqual(['***沈佳宁', '***0001']);
  expect(inPairs([1, 2, 3])).toEqual([[1, 2], [3]]);
});
