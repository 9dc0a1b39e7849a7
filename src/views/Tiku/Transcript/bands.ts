/*
 * Turns the share of students that an attempt beat into a star picture, a word and a piece of
 * advice. The share is first rounded to a whole percentage, which all three lookups expect; the
 * second rounding there removes float noise, as 0.57 * 100 falls just short of 57.
 */
import ImageRes from '../../../image/ImageRes';
import {isPad} from '../../../utils/device/deviceUtils';

const high = '发挥不错~建议把握易错题或购买题库课程进阶能力，注重细节及解题规范，听听应试技巧课程，提高应试能力，对通过考试会更有把握';
const middle = '最近的复习有成果，但不能靠运气，建议配合网校高品质辅导课程，查漏补缺巩固知识点，突破重难点';
const low = '想要通过考试，建议配合课程听老师分析讲解，再加强试题练习，从备考到冲刺快速锁粉，备考更高效';

/**
 * Must stay sorted from the highest limit down, because the first row whose limit is reached wins:
 * 85 fails at 90 and stops at 80.
 */
const bands = [
  {from: 90, stars: 7, progress: '偏高', advice: high},
  {from: 80, stars: 6, progress: '偏高', advice: high},
  {from: 70, stars: 5, progress: '偏中等', advice: middle},
  {from: 60, stars: 4, progress: '偏中等', advice: middle},
  {from: 40, stars: 3, progress: '偏低', advice: low},
  {from: 20, stars: 2, progress: '偏低', advice: low},
  {from: 0, stars: 1, progress: '偏低', advice: low},
] as const;
/**
 * The last row catches what no limit matches, such as a negative number or NaN.
 */
const bandOf = (percentage: number) => bands.find(({from}) => percentage >= from) ?? bands[6];

/** The whole percentage that chooses the band, from the share of students that an attempt beat. */
export const bandPercentage = (winRatio: number): number => Math.round(Number(Number(winRatio).toFixed(2)) * 100);
/** The same share as the report writes it: "79.50". */
export const beatPercentage = (winRatio: number): string => (winRatio * 100).toFixed(2);

/**
 * Tablets have their own set of pictures under the same star numbers.
 */
export const getImageRes = (percentage: number): number => ImageRes[`${isPad ? 'pad_' : ''}grade_star${bandOf(percentage).stars}`];
export const getRightProgressText = (percentage: number): string => bandOf(percentage).progress;
export const getRankText = (percentage: number): string => bandOf(percentage).advice;
