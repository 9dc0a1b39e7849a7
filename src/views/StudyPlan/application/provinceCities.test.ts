/*
 * Checks that the city wheel has 34 provinces and none without cities.
 */
import {getCityDataArray1} from './provinceCities';

test('every province has its cities', () => {
  const cities = getCityDataArray1();
  expect(cities).toHaveLength(34);
  expect(cities.every((province) => Object.values(province)[0]?.length)).toBe(true);
});
