/** The pictures that the lists share, by day and by night. */
export const go = {day: require('../image/go.png') as number, night: require('../image/goDark.png') as number};
export const noQuestions = {
  day: require('../image/noQuestions.png') as number,
  night: require('../image/noQuestionsDark.png') as number,
};
export const emptyStar = {day: require('../image/starEmpty.png') as number, night: require('../image/starEmptyDark.png') as number};
export const fullStar = require('../image/star.png') as number;
