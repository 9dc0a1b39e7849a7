/*
 * Pins down how a conversation is put into words: marks in the last message, its time, and the
 * choice between tags and status.
 */
import dayjs from 'dayjs';

import {today} from '../../../utils/dates/calendarDays';
import {lastMessage, messageTime, statusOf, tagsOf} from './conversation';

test.each([
  ['', '', '', ''],
  ['明天见', '', '明天见', ''],
  ['[@所有人]@所有人 今晚八点直播', '[@所有人]', ' 今晚八点直播', ''],
  ['[有人@我][班级公告]记得带讲义', '[有人@我]', '记得带讲义', ''],
  ['考试时间公布了[班级公告]', '', '考试时间公布了', '[班级公告]'],
])('%s', (message, before, text, after) => {
  // lastMessage leaves out the side that has no mark, so both are filled with '' before comparing.
  expect({before: '', after: '', ...lastMessage(message)}).toEqual({before, text, after});
});

test('a time is told by the calendar of the device', () => {
  const at = (time: dayjs.Dayjs) => messageTime(time.unix(), today());
  // Counted from the start of today, so the result doesn't depend on the hour of the run.
  const noon = dayjs().startOf('day').add(12, 'hour');
  expect([at(noon), at(noon.subtract(1, 'day')), at(dayjs('2023-05-07')), messageTime(0, today())]).toEqual(['12:00', '昨天', '2023-5-7', '']);
});

test('one word takes the place of a status, a list leaves room for it', () => {
  const busy = {id: 2, name: '授课中', image: {id: 1, url: ''}};
  const entry = {type: 'C2C', userID: 7, timestamp: 1, unreadCount: 0, showName: '林老师', lastMessageStr: '', userStatus: busy};
  expect([tagsOf('班主任'), tagsOf(['a', 'b', 'c', 'd']), tagsOf('')]).toEqual([['班主任'], ['a', 'b', 'c'], []]);
  // The text '班主任' displaces the status; a missing userID becomes NaN and yields none either.
  expect([statusOf(entry), statusOf({...entry, tips: '班主任'}), statusOf({...entry, userID: undefined})]).toEqual([busy, undefined, undefined]);
});
