/*
 * Checks the rules of the lesson's evaluation, the rounding of stars, the dates in China's time,
 * and how `VideoRating` handles quick taps and a failed request. The first three are plain tables
 * of input and result; the last runs on fake timers against a simulated school.
 */
import {phone} from '../../../host/phone';
import {signInAs, useSchool} from '../../../testing/school';
import {asksAtEnd, evaluationStep, inHalfStars, lessonOf, monthAndDay} from './evaluation';
import {VideoRating} from './VideoRating';

const points = [{knowledgeId: 1, knowledgeName: '会计等式', sort: 1}];
const teacher = {teacherName: '林书雅', teacherAvatar: '', teacherId: 3};

// With `teacherID` 0 the whole answer is dropped, so even `isEvaluate` 2 offers nothing. The last
// row has no `teacherID` at all, which passes, and is offered for having been evaluated.
test.each([
  ['nothing known yet', undefined, [false, false]],
  ['a lesson to evaluate', {...teacher, teacherID: 3, isEvaluate: 1, list: points}, [true, true, 'start']],
  ['without points', {...teacher, teacherID: 3, isEvaluate: 1}, [false, false]],
  ['no teacher', {...teacher, teacherID: 0, isEvaluate: 2, list: points}, [false, false]],
  ['evaluated before', {teacherName: '', teacherAvatar: '', teacherId: 0, isEvaluate: 2}, [true, false, 'evaluated']],
])('%s: offered, asked for at the end, what opens', (_, info, [isOffered, isAsked, step]) => {
  const lesson = lessonOf(info);
  expect([lesson.isOffered, asksAtEnd(lesson)]).toEqual([isOffered, isAsked]);
  if (step) expect(evaluationStep(lesson)).toBe(step);
});

test.each([[3, 3], [3.3, 3.5], [3.5, 3.5], [3.7, 4], [0, 0], [undefined, 0]])('a rating of %s shows as %s stars', (rating, stars) => {
  expect(inHalfStars(rating)).toBe(stars);
});

// Half an hour before midnight in China, so a zone further east would already give the 6th.
test.each(['2024-03-05 23:30:00', 1709652600000, '1709652600000'])('%s is the 5th of March in China', (time) => {
  expect(monthAndDay(time)).toBe('03月05日');
});

test('quick taps on the thumb count as two, each from where the last one left it; a failure changes nothing', async () => {
  jest.useFakeTimers();
  const school = useSchool();
  signInAs(school, '1001');
  const sent = () => school.sent('/VideoLikes').map(({body}) => body.like);
  const rating = new VideoRating(9);
  for (let tap = 0; tap < 4; tap++) rating.toggleLike();
  await jest.advanceTimersByTimeAsync(100);
  // The first tap is sent at once and the other three only set a flag. When the pause ends at 500
  // milliseconds, that flag sends one more, which takes the like back.
  expect([sent(), rating.state.like]).toEqual([['false'], true]);
  await jest.advanceTimersByTimeAsync(1000);
  expect([sent(), rating.state.like]).toEqual([['false', 'true'], undefined]);

  school.reply('/VideoLikes', () => Promise.reject({code: 500, msg: ''}));
  // By now 1100 milliseconds have passed and the second pause is over, so this tap is sent at
  // once.
  rating.toggleLike();
  await jest.advanceTimersByTimeAsync(1000);
  expect([sent().length, rating.state.like]).toEqual([3, undefined]);
  expect(phone.calls.at(-1)).toMatchObject({operation: 'showToast', args: ['点赞失败', undefined]});
  jest.useRealTimers();
});
