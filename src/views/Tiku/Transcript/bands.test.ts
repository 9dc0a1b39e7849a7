/*
 * Pins the band limits and the two ways of rounding a share, one for choosing the band and one for
 * display.
 */
import ImageRes from '../../../image/ImageRes';
import {bandPercentage, beatPercentage, getImageRes, getRankText, getRightProgressText} from './bands';

// The rows sit on or near the limits: 0.795 rounds up into the 80 band, while 0.595 is stored
// slightly below its written value and stays at 59.
test.each([
  [1, 100, '100.00', 7, '偏高'],
  [0.9, 90, '90.00', 7, '偏高'],
  [0.795, 80, '79.50', 6, '偏高'],
  [0.7, 70, '70.00', 5, '偏中等'],
  [0.6, 60, '60.00', 4, '偏中等'],
  [0.595, 59, '59.50', 3, '偏低'],
  [0.57, 57, '57.00', 3, '偏低'],
  [0.2, 20, '20.00', 2, '偏低'],
  [0, 0, '0.00', 1, '偏低'],
] as const)('an attempt that beat %s of all students', (winRatio, band, beaten, stars, progress) => {
  expect([bandPercentage(winRatio), beatPercentage(winRatio), getRightProgressText(band)]).toEqual([band, beaten, progress]);
  expect(getImageRes(band)).toBe(ImageRes[`grade_star${stars}`]);
});

// The first four characters are enough to tell the three texts apart.
test('the advice goes with the word', () => {
  expect([80, 60, 59].map((band) => getRankText(band).slice(0, 4))).toEqual(['发挥不错', '最近的复', '想要通过']);
});
