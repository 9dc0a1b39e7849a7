/*
 * Checks the order of videos and the offer to practise, with ids that mix numbers and text.
 */
import {nextVideo, practiceOf} from './videoList';

const item = {totalQuestionNum: 10, answeredQuestionNum: 12, knowledgeID: 7, subjectID: 3};
const videoList = [{...item, id: 1}, {...item, id: '2', totalQuestionNum: 0}, {...item, id: 3}];

// An unknown id counts as the first place, so '2' follows; after 3, (2 + 1) % 3 leads back to 1.
test.each([
  ['1', '2'],
  [2, 3],
  [3, 1],
  ['gone', '2'],
])('after video %s comes %s', (activeID, id) => {
  expect(nextVideo({videoList, activeID})?.id).toBe(id);
});

test('only a video with questions offers to practise', () => {
  expect(practiceOf({videoList, activeID: '1'})).toEqual({isShow: true, data: item});
  expect(practiceOf({videoList, activeID: 2})).toEqual({isShow: false});
  expect(practiceOf({videoList, activeID: 4})).toEqual({isShow: false});
  expect(practiceOf()).toEqual({isShow: false});
});
