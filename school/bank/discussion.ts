/*
 * Makes ready-made comments for the question bank. Under a question it puts a run of stock small
 * talk, then the remarks that came with the question itself, and turns both into KeptComment
 * records. Lengths, picks and likes are worked out from ids and not drawn at random, so the same
 * catalogue gives the same threads.
 */
import {timeText} from '../clock.ts';
import {teachers} from '../data/catalogue.ts';
import {questions} from './catalog.ts';
import type {Remark} from './read.ts';
import type {KeptComment} from './state.ts';

/** Teachers sign with their family name. */
const portraits = Object.fromEntries(teachers.map(({name, picture}) => [`${name.charAt(0)}老师`, picture]));

/** What classmates say under any question: who, the remark, and a teacher's answer to some. */
const smallTalk: [nickname: string, content: string, teacher?: string][] = [
  ['晚自习的猫', '第一遍没看清题干，凭感觉答的，果然错了。'],
  ['小满', '这个知识点老是和前一节的弄混，有什么好的区分方法吗？', '把两节的定义抄在同一张纸上，标出不同的那几个字，再做三道题就记住了。'],
  ['阿澈', '打卡，二刷终于做对了！'],
  ['会计小白兔', '请问这个知识点在教材的哪一章？', '记下解析下面“相关知识点巩固”里的名称，再对照教材目录就能找到。'],
  ['南风', '这道题考试真的会这么考吗？', '会的，考法基本一致，只是数字和说法会变。'],
  ['一次过过过', '解析写得很清楚，自己画了个表格，一下子就明白了。'],
  ['橙子不加糖', '昨天刚听完课，今天做题就遇到了，趁热打铁。'],
  ['周末也学习', '第一遍读漏了一个条件，多读两遍才看出来。'],
  ['青柠', '做错的同学别急，先把概念看一遍再回来做。'],
  ['二宝妈妈', '每天做十道题，坚持到考试，大家一起加油！'],
  ['梧桐', '有没有同学和我一样，题干一长就开始慌？', '先看最后一句问什么，再回头找条件，就不慌了。'],
  ['北方有雪', '把这道题加进收藏了，考前再看一遍。'],
];

/** From none to twelve remarks, always the same for a question. */
const talkUnder = (questionID: number): Remark[] =>
  Array.from({length: (questionID * 5) % 13}, (_, index): Remark => {
    // Question 9 gets 45 % 13 = 6 remarks, starting at entry 63 % 12 = 3. The run wraps round, and
    // as there are twelve entries and at most twelve remarks, none comes twice.
    const [nickname, content, answer] = smallTalk[(questionID * 7 + index) % smallTalk.length]!;
    return {isPicked: false, nickname, content, replies: answer ? [{nickname: '陈老师', content: answer}] : []};
  });

/** The remarks that stand under the questions, the oldest first. */
export function sampleComments(): KeptComment[] {
  const people: string[] = [];
  // push returns the new length, so one less is the newcomer's place: the first nickname gets
  // 5000, the next 5001, and a known one its old number.
  const idOf = (nickname: string) => 5000 + (people.includes(nickname) ? people.indexOf(nickname) : people.push(nickname) - 1);
  let id = 0;
  return [...questions.values()].flatMap(({question, remarks}) =>
    [...talkUnder(question.id), ...remarks].map(({isPicked, nickname, content, replies}, place, all): KeptComment => {
      // Comments and replies share one run of ids. From 10, a comment with two replies moves it to
      // 13, takes 11 itself and leaves 12 and 13 to the replies.
      id += 1 + replies.length;
      return {
        id: id - replies.length,
        userID: idOf(nickname),
        avatar: nickname in portraits ? `/static/pictures/teacher-${portraits[nickname]}.png` : '',
        nickname,
        username: nickname,
        createdAt: timeText(1 + 3 * (all.length - place)),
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
