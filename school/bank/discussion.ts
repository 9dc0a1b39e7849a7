import {timeText} from '../clock.ts';
import {questions} from './catalog.ts';
import type {KeptComment} from './state.ts';

/** Which of the school's portraits shows whom. */
const portraits: Record<string, number> = {林老师: 1, 陈老师: 2, 周老师: 3, 罗老师: 4};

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
        avatar: nickname in portraits ? `/static/pictures/teacher-${portraits[nickname]}.png` : '',
        nickname,
        username: nickname,
        createdAt: timeText(2 + (id % 40)),
        content,
        target: `3:${question.id}`,
        isPicked,
        likes: Array.from({length: nickname in portraits ? 36 + (id % 50) : id % 9}, (_, number) => `classmate ${number}`),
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
