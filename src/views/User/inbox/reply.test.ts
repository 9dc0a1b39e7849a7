/*
 * Checks, kind by kind, the page a message leads to and the line that describes it. Kind 5 stands
 * for those without a page.
 */
import type {InteractiveMessage} from '../../../services/messageCenterApi';
import {pageOf, relatedText} from './reply';

/**
 * The stem carries a tag and a hard blank, so the expected texts also prove the clean-up.
 */
const message = {fk: 7, fkSub: 9, commentID: 5, videoID: 3, fkName: '<p style="color: red">坏账&nbsp;准备=借方</p>', fkSubName: '初级会计实务'} as InteractiveMessage;

test.each([
  [1, '/i/study/course/9/lesson/7', '初级会计实务 | 坏账 准备=借方'],
  [2, '/tiku/v2/wap/msg/tikuPage?sid=9&qid=7', '初级会计实务 | 坏账 准备=借方'],
  [3, '/tiku/v2/wap/msg/wapTikuVideo?id=7&videoId=3', '初级会计实务 | 坏账 准备=借方'],
  [4, '/i/class/7/qa/id/5', '班级问答 | 初级会计实务'],
  [5, undefined, '初级会计实务 | 坏账 准备=借方'],
])('a message of kind %i leads to %s', (type, path, text) => {
  expect([pageOf({...message, type})?.replace('http://localhost', ''), relatedText({...message, type})]).toEqual([path, text]);
  expect(relatedText({...message, type: 1, fkName: ''})).toBe('初级会计实务');
});
