/*
 * Checks February 2024 through both calendar helpers: 29 closed days, and 29日 as the last entry of
 * the birthday wheel.
 */
import {getBirthDataArray, getMonthDayArray2} from './pickerDates';

test('calendars know their months', () => {
  const days = getMonthDayArray2('2024-02');
  expect(Object.keys(days)).toHaveLength(29);
  expect(days['2024-02-09']).toEqual({disabled: true});
  const years = getBirthDataArray();
  expect(years).toHaveLength(60);
  const leap = years.find((year) => '2024' in year)?.['2024'];
  expect(leap?.[1]?.['2月']?.at(-1)).toBe('29日');
});
