import {timeText} from '../clock.ts';
import {questions} from './catalog.ts';
import type {KeptComment} from './state.ts';

const TEACHER = /老师$/;

/** The remarks that stand under the questions in the books of exercises. */
export function sampleComments(): KeptComment[] {
  const people: string[] = [];
  const idOf = (nickname: string) => 5000 + (people.includes(nickname) ? people.indexOf(nickname) : people.push(nickname) - 1);
  let id = 0;
  return [...questions.values()].flatMap(({question, remarks}) =>
    remarks.map(({isPicked, nickname, content, replies}): KeptComment => {
      id += 1 + replies.length;
      return {
        id: id - replies.length,
        userID: idOf(nickname),
        avatar: '',
        nickname,
        username: nickname,
        createdAt: timeText(2 + (id % 40)),
        content,
        target: `3:${question.id}`,
        isPicked,
        likes: Array.from({length: TEACHER.test(nickname) ? 36 + (id % 50) : id % 9}, (_, number) => `classmate ${number}`),
        children: replies.map((reply, index) => ({
          id: id - replies.length + index + 1,
          userID: idOf(reply.nickname),
          nickname: reply.nickname,
          targetNickname: nickname,
          content: reply.content,
        })),
      };
    }),
  );
}
