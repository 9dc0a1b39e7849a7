/*
 * Plays one student with the same mock exam on a phone and a tablet, and checks which answers,
 * clock and place survive when requests get lost, wait or arrive late. The phone is a real Session
 * with its Outbox; the tablet is only requests that `say` hands straight to the test school. Each
 * test starts with a fresh school and an opened paper in the shared `school`, `phone` and
 * `phoneID`, and `open` replaces `phone` whenever the paper is opened again. A test spoils the
 * line with `school.reply` or `school.hold`, acts, mends it, reopens, and compares school and
 * phone.
 */
import {PAPER, SUBJECT} from '../../../../../school/data/ids';
import {phone as hostPhone} from '../../../../host/phone';
import {Entry, QuestionTypeEnum} from '../../../../services/questionEnums';
import {Outbox} from '../../../../shared/study/outbox';
import {offline, signInAs, useSchool, type TestSchool} from '../../../../testing/school';
import type {ExamPaper} from '../types';
import {handIn} from './handIn';
import {userAnswerOf} from './questionUtils';
import {Session} from './Session';
import {load} from './start';

const POST = '/question/addExamTempRecord';
/**
 * The calls on the phone are not awaited, so what they send gets 150 ms of real time to arrive or
 * fail before a test goes on.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 150));

let school: TestSchool;
let phone: Session;
let phoneID: string;

beforeEach(async () => {
  school = useSchool();
  signInAs(school, '1001');
  await open();
  // Read right after the phone has opened the paper, while the attempt names the phone as its
  // device. With this id `say` can later speak as the phone itself.
  phoneID = attempt().device;
});
const attempt = () => school.state.bank.attempts.at(-1)!;

/**
 * A new outbox by default, as after the end of the app: what still waits must then come from
 * storage. Who passes the old outbox keeps what waits in memory.
 */
async function open(outbox = new Outbox()) {
  phone = new Session({entry: Entry.ExamMock, id: PAPER.mockExam}, SUBJECT.accounting, outbox);
  await load(phone);
  await settle();
}
/**
 * Places count from 1 here, but from 0 in `questions` and in `goTo`. The letter B gives the
 * options 0, 1, 0, 0; an option after the fourth has no letter and stays unchecked.
 */
const answersWith = (place: number, letter: string) =>
  phone.state.questions[place - 1]!.answers!.map((option, index) => ({...option, checked: 'ABCD'[index] === letter ? 1 : 0}) as const);
async function answer(place: number, letter: string) {
  phone.answer(place - 1, answersWith(place, letter));
  await settle();
}

/** What a device says to the school, whatever the phone's own line is like. */
async function say(device: string, path: string, body?: object) {
  const headers = {'x-token': 'token-1001', 'app-info': JSON.stringify({uuid: device}), 'content-type': 'application/json'};
  // Without a body this is a GET, since spreading undefined adds nothing. The token is the same
  // for both devices, so the school can tell them apart only by the uuid.
  const request = new Request(`http://localhost/api/v1${path}`, {headers, ...(body && {method: 'POST', body: JSON.stringify(body)})});
  return (await (await school.fetch(request)).json()) as {result: ExamPaper};
}
/** The tablet takes the paper over and answers a question. */
async function answerOnTablet(place: number, letter: string) {
  // Asking for the paper has to come first: it is what makes the tablet the device that holds it.
  await say('tablet', `/examMock/${PAPER.mockExam}/info`);
  const question = phone.state.questions[place - 1]!;
  // The text is built from a copy of the phone's question, so the phone itself learns nothing of
  // the tablet's answer.
  const text = userAnswerOf({...question, answers: answersWith(place, letter)});
  await say('tablet', POST, {questionID: question.id, examTempID: attempt().id, answer: text, remainTime: 900});
}

/** The first questions as the school holds them, and as the phone shows them. */
function held(): string {
  // A missing or empty text counts as an empty list: no option is found, the index is -1, and the
  // letter becomes "-". So "BA-" means B, A and no answer to the third.
  const letters = (texts: (string | undefined)[]) =>
    texts.map((text) => 'ABCD'[(JSON.parse(text || '[]') as {checked: number}[]).findIndex(({checked}) => checked)] ?? '-').join('');
  const questions = phone.state.questions.slice(0, 3);
  // The school's letters come first, then the phone's. If they differ, the result is a sentence
  // with both, so that no expected string of letters can match it and the failure shows each side.
  const [school, shown] = [questions.map(({id}) => attempt().answers.get(id)), questions.map(userAnswerOf)].map(letters);
  return school === shown ? school! : `${school}, but the phone shows ${shown}`;
}

const restart = () => open();
/**
 * Unlike `restart`, the phone leaves the paper properly, which can send its place and clock, and
 * the outbox goes on living.
 */
async function reopen() {
  phone.leave();
  await open(phone.outbox);
}
test.each([
  ['opened again', reopen],
  ['opened after a restart', restart],
])('what was answered elsewhere after a dead spot stays, all else arrives: %s', async (_, comeBack) => {
  // The tablet's later B is the same text as the phone's own first answer, while C was the last
  // that arrived. If any text once sent counted as the phone's own, the waiting A would replace
  // the tablet's B and give "AA-". The clock must stay at the tablet's 900 too, though the phone's
  // answer to question 2 arrives afterwards.
  await answer(1, 'B');
  await answer(1, 'C');
  const leaveDeadSpot = school.reply(POST, offline);
  await answer(1, 'A');
  await answer(2, 'A');
  await answerOnTablet(1, 'B');
  leaveDeadSpot();
  await comeBack();
  expect(held()).toBe('BA-');
  expect(attempt().remainTime).toBe(900);
});

test('the phone\'s own answers are none of another device, also when no word of them came back', async () => {
  await answer(1, 'A');
  // The school stores B under the phone's id, but the phone sees only a failure. On reopening it
  // finds a B that was never confirmed, and must still know it as its own, or the newer C would be
  // dropped.
  const leaveBadLine = school.reply(POST, async (body: object) => {
    await say(phoneID, POST, body);
    throw new Error('offline');
  });
  await answer(2, 'B');
  leaveBadLine();
  const leaveDeadSpot = school.reply(POST, offline);
  await answer(1, 'C');
  await answer(2, 'C');
  leaveDeadSpot();
  await reopen();
  expect(held()).toBe('CC-');
});

describe('one phone on a bad line', () => {
  /** The school gets it, but no word of that comes back. */
  const loseWords = () =>
    school.reply(POST, async (body: object) => {
      await say(phoneID, POST, body);
      throw new Error('offline');
    });

  test('what he goes on writing is never taken for older than what only told his place', async () => {
    const place = phone.state.questions.findIndex(({questTypeID}) => questTypeID === QuestionTypeEnum.ShortAnswer);
    const write = (value: string) => phone.answer(place, [{...phone.state.questions[place]!.answers![0]!, value}]);
    phone.goTo(place);
    write('应');
    await settle();
    // `tick` sets the seconds that remain, it does not subtract: this makes the clock one minute
    // shorter.
    phone.tick(phone.remaining - 60);
    // The word of leaving the page is held back while he returns and writes more. The longer text
    // then reaches the school unconfirmed, and the last one does not leave the phone at all. The
    // dead spot lasts beyond the reopening, so the final text can only come from what the phone
    // kept.
    const release = school.hold(POST);
    phone.goTo(0);
    await settle();
    phone.goTo(place);
    write('应收');
    loseWords();
    release();
    await settle();
    const leaveDeadSpot = school.reply(POST, offline);
    write('应收账款');
    await settle();
    await reopen();
    expect(phone.state.questions[place]!.answers![0]!.value).toBe('应收账款');
    leaveDeadSpot();
  });

  /** All but the first question's answer, that has to wait. */
  const loseFirst = () => {
    const {id} = phone.state.questions[0]!;
    // Only the first question's requests fail. The others go on to the school, and its reply is
    // handed back, so the phone learns that they arrived.
    return school.reply(POST, async (body: {questionID: number}) => {
      if (body.questionID === id) throw new Error('offline');
      return Response.json(await say(phoneID, POST, body));
    });
  };

  test.each([
    ['on the page that he has left', reopen, 3],
    ['on that of his last answer, where the app has ended', restart, 2],
  ])('an answer that is tried again takes neither the clock nor the place back: it opens %s', async (_, comeBack, place) => {
    const leaveBadLine = loseFirst();
    // Answer 1 waits with 3000 seconds on the clock, answer 3 arrives with 2000. When the first is
    // sent again at last, its older clock and place must not win. The expected index is 3 after a
    // proper leave, but 2 after a restart, where nobody told the school that he had moved on from
    // the third question.
    phone.tick(3000);
    await answer(1, 'A');
    phone.tick(2000);
    phone.goTo(2);
    await answer(3, 'B');
    await comeBack();
    expect([phone.state.curIndex, phone.remaining]).toEqual([place, 2000]);
    leaveBadLine();
    await phone.outbox.flush();
    expect(held()).toBe('A-B');
    expect(attempt().remainTime).toBe(2000);
    await comeBack();
    expect([phone.state.curIndex, phone.remaining]).toEqual([place, 2000]);
  });

  test('without a connection an answer costs one request, however many wait; what the school refuses then costs no other', async () => {
    hostPhone.emit('connection', 'none');
    const leaveDeadSpot = school.reply(POST, offline);
    for (const place of [1, 2, 3]) await answer(place, 'A');
    // One request for each answer. If every answer tried all that wait once more, it would be 1 +
    // 2 + 3 = 6.
    expect(school.sent(POST)).toHaveLength(3);
    leaveDeadSpot();
    // The phone says only later that the line is back.
    const {id} = phone.state.questions[0]!;
    // A rejection with a code is the school's refusal, unlike the thrown error of a lost line. The
    // refused first answer must not stop the second and third behind it.
    school.reply(POST, async (body: {questionID: number}) => (body.questionID === id ? Promise.reject({code: 400}) : say(phoneID, POST, body)));
    await phone.outbox.flush();
    hostPhone.emit('connection', 'wifi');
    expect([...attempt().answers.keys()]).toEqual([2, 3].map((place) => phone.state.questions[place - 1]!.id));
  });

  test('who leaves a paper in a dead spot and hands in another one finds the first as he left it', async () => {
    const leaveDeadSpot = school.reply(POST, offline);
    phone.tick(2000);
    phone.goTo(4);
    phone.leave();
    await settle();
    leaveDeadSpot();
    // Both sessions share one outbox. Finishing this paper must leave alone the place and clock
    // that still wait for the first one.
    const other = new Session({entry: Entry.ExamMock, id: PAPER.large}, SUBJECT.accounting, phone.outbox);
    await load(other);
    other.goTo(2);
    await settle();
    other.finish();
    await reopen();
    expect([phone.state.curIndex, phone.remaining]).toEqual([4, 2000]);
  });

  test('an answer that the school had is cleared on the tablet, and stays so while an older one waits', async () => {
    const leaveBadLine = loseFirst();
    await answer(1, 'A');
    await answer(2, 'B');
    await phone.outbox.flush();
    await say('tablet', `/examMock/${PAPER.mockExam}/info`);
    // Clearing sends an empty text, which `held` shows as "-". When the phone's older answer to
    // question 1 arrives afterwards, it must not bring the B of question 2 back.
    await say('tablet', POST, {questionID: phone.state.questions[1]!.id, examTempID: attempt().id, answer: '', remainTime: 900});
    leaveBadLine();
    await restart();
    expect(held()).toBe('A--');
  });

  test.each([
    ['an older one of its own', 'A', 'BB-'],
    ['a newer one of the tablet', 'C', 'BC-'],
  ])('the paper comes with %s, and the answer reached the school meanwhile', async (_, older, expected) => {
    await answer(2, 'A');
    const leaveBadLine = loseFirst();
    const leaveDeadSpot = school.reply(POST, offline);
    await answer(1, 'B');
    await answer(2, 'B');
    // In the first row the A from above already stands at the school, so only the second row needs
    // the tablet.
    if (older !== 'A') await answerOnTablet(2, older);
    phone.leave();
    const release = school.hold('/examMock/');
    // Not awaited yet: the request for the paper is held until `release`, so waiting here would
    // never end. In between the flush sends the answer to question 2.
    const opening = open(phone.outbox);
    await settle();
    leaveDeadSpot();
    await phone.outbox.flush();
    release();
    await opening;
    leaveBadLine();
    await phone.outbox.flush();
    expect(held()).toBe(expected);
  });

  test('a paper whose app ended within a case question opens there, also when older answers arrive with it and after it', async () => {
    const place = phone.state.questions.length - 1;
    const choose = (chosen: number) => {
      const [first, ...others] = phone.state.questions[place]!.subQuests!;
      const answers = first!.answers!.map((option, index) => ({...option, checked: index === chosen ? 1 : 0}) as const);
      phone.answerSub(place, [{...first!, answers}, ...others], 0);
    };
    // The first answer waits longest, until this bad line ends; the dead spot stops the rest only
    // until the restart. The case question is answered last, at 2000 seconds, so its place and
    // clock must outlast answer 1, which was given at 3000 and arrives only after the paper has
    // opened.
    const leaveBadLine = loseFirst();
    const leaveDeadSpot = school.reply(POST, offline);
    phone.goTo(place);
    choose(0);
    phone.tick(3000);
    phone.goTo(0);
    await answer(1, 'A');
    await answer(2, 'A');
    phone.tick(2000);
    choose(1);
    await settle();
    leaveDeadSpot();
    await restart();
    expect([phone.state.curIndex, phone.remaining]).toEqual([place, 2000]);
    leaveBadLine();
    await phone.outbox.flush();
    await restart();
    expect([phone.state.curIndex, phone.remaining]).toEqual([place, 2000]);
  });
});

// The paper has 5400 seconds. Left at 4800 and worked on for another 300, it has taken 600 + 300 =
// 900; with 300 on the tablet, 1200. In the last row all 5400 were used up and a new clock of 6000
// runs for 300, so 5700 are expected, more than one clock could tell.
test.each([
  ['as he left it', 4800, (left: number) => left, 900],
  ['after five minutes on the tablet', 4800, (left: number) => left - 300, 1200],
  ['after his time was over, with a new clock', 0, () => 6000, 5700],
])('the time spent on a paper is that of all sittings: it opens again %s', async (_, left, clock, spent) => {
  phone.tick(left);
  phone.leave();
  await settle();
  // Set only after `settle`, or the phone's own word on leaving could still overwrite it.
  attempt().remainTime = clock(left);
  await restart();
  phone.tick(phone.remaining - 300);
  await handIn(phone);
  expect(school.state.bank.handedIn.at(-1)!.sheet.state.answerTime).toBe(spent);
});

test.each([
  ['once', () => Promise.resolve(), 1],
  ['twice, where he has gone on answering', () => answer(1, 'A'), 2],
  [
    'once, also where the next tries got lost on the way',
    async () => {
      for (const part of ['', '/records']) {
        const leaveDeadSpot = school.reply(part, offline);
        await handIn(phone);
        leaveDeadSpot();
        phone.tick(phone.remaining - 9);
      }
    },
    1,
  ],
])('a paper that is handed in again, since the word of its arrival got lost, stands in the records %s', async (_, goOn, count) => {
  const {handedIn} = school.state.bank;
  const before = handedIn.length;
  const path = `/examMock/${PAPER.mockExam}/record`;
  phone.tick(phone.remaining - 300);
  const leaveBadLine = school.reply(path, async (body: object) => {
    await say(phoneID, path, body);
    throw new Error('offline');
  });
  await handIn(phone);
  leaveBadLine();
  // The clock goes on between the tries, so the second sheet is not the same as the first. It has
  // to count as the same paper unless an answer has changed, as in the second row, where two
  // records are right.
  phone.tick(phone.remaining - 9);
  await goOn();
  expect(phone.isOver).toBe(false);
  await handIn(phone);
  expect([phone.isOver, handedIn.length - before]).toEqual([true, count]);
});

// The text sent for a case question holds the reference answers beside what he wrote. If whole
// texts were compared, renewed references would make the phone's own confirmed answer look like
// another device's, and the waiting one would be lost.
test('an answer to a case question that waits stays the newest although the school has renewed its reference answers', async () => {
  const place = phone.state.questions.length - 1;
  const written = () => phone.state.questions[place]!.subQuests!.at(-1)!;
  const write = async (value: string) => {
    phone.goTo(place);
    const others = phone.state.questions[place]!.subQuests!.slice(0, -1);
    phone.answerSub(place, [...others, {...written(), answers: [{...written().answers![0]!, value}]}], others.length);
    phone.goTo(0);
    await settle();
  };
  await write('增值税是价外税');
  school.reply(POST, offline);
  await write('增值税是价外税，不影响利润');
  // Their pictures have new addresses.
  const {result} = await say(phoneID, `/examMock/${PAPER.mockExam}/info`);
  // Only the questions' own contents change. In an answer kept as text the quotes are escaped, so
  // the pattern does not match there and the old references stay.
  school.reply('/info', JSON.parse(JSON.stringify(result).replaceAll('"content":"', '"content":"新')));
  await restart();
  expect(written().answers![0]!.value).toBe('增值税是价外税，不影响利润');
});

test('a long text that is typed in a dead spot takes the room of one text, not of all that it has been', async () => {
  school.reply(POST, offline);
  const place = phone.state.questions.findIndex(({questTypeID}) => questTypeID === QuestionTypeEnum.ShortAnswer);
  const [field] = phone.state.questions[place]!.answers!;
  // All 300 versions together would be 1 + 2 + ... + 300 = 45,150 characters, the last alone is
  // 300. The limit of 5000 leaves room for one text and what is stored around it.
  for (let length = 1; length <= 300; length += 1) phone.answer(place, [{...field!, value: '收'.repeat(length)}]);
  await settle();
  expect(localStorage.getItem('UNSENT_ANSWERS')!.length).toBeLessThan(5000);
});

test.each([
  ['at once', 0, 'A--'],
  ['after he has gone on elsewhere', 60_000, 'B--'],
])('an answer that shows the student that another device has the paper, which he takes back %s', async (_, pause, expected) => {
  await answerOnTablet(1, 'B');
  await answer(1, 'A');
  expect(phone.panels.state.shown).toBe('otherDevice');
  const now = Date.now() + pause;
  // The clock is frozen at this value rather than moved on. Taken back at once, his A counts as
  // the newest; a minute later the tablet's B stays.
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await reopen();
  expect(held()).toBe(expected);
});

/**
 * The first question's answer is on its way while the paper opens, and reaches the school after that. All that follows it
 * gets lost until the paper has opened once more.
 */
async function reopenWhileFirstArrives(act = () => Promise.resolve()) {
  let arrive = () => {};
  const onItsWay = new Promise<void>((resolve) => (arrive = resolve));
  const {id} = phone.state.questions[0]!;
  const speak = school.reply(POST, async (body: {questionID: number}) => {
    // A request that already waits here keeps this reply, so the dead spot set later does not
    // touch it: it still reaches the school once `arrive` is called.
    if (body.questionID === id) await onItsWay;
    return Response.json(await say(phoneID, POST, body));
  });
  await act();
  await reopen();
  const leaveDeadSpot = school.reply(POST, offline);
  arrive();
  await settle();
  await reopen();
  leaveDeadSpot();
  speak();
  await phone.outbox.flush();
}

test('an answer that is still on its way while the paper opens does not come over a newer one, and holds up no other', async () => {
  const leaveDeadSpot = school.reply(POST, offline);
  await answer(2, 'A');
  await answer(1, 'A');
  await answerOnTablet(1, 'B');
  leaveDeadSpot();
  await reopenWhileFirstArrives();
  expect(held()).toBe('BA-');
});

test('an answer that reaches the school after the paper has opened again is the phone\'s own, and gives way to its newer one', async () => {
  // Both answers are to question 1, so the late A is already out of date when it lands. On the
  // next opening the phone must know that A as its own and put B over it.
  await reopenWhileFirstArrives(async () => {
    await answer(1, 'A');
    await answer(1, 'B');
  });
  expect(held()).toBe('B--');
});

test('a refusal that comes only when the paper is the phone\'s again holds no answer up', async () => {
  await say('tablet', `/examMock/${PAPER.mockExam}/info`);
  const release = school.hold(POST);
  await answer(1, 'A');
  // New requests pass again, but the one already held stays back until `release`. Its refusal thus
  // reaches a phone that has the paper once more, and must not block the answer.
  school.holdNoMore();
  await reopen();
  release();
  await settle();
  expect(held()).toBe('A--');
});

test('who has answered other questions meanwhile is told all the same that another device has his paper', async () => {
  // Another session on the same outbox is loaded and left in between. That must not cut off the
  // first one, which still has to show the panel when its answer is refused.
  const practice = new Session({entry: Entry.Chapter, chapterID: 923904}, SUBJECT.accounting, phone.outbox);
  await load(practice);
  practice.leave();
  await answerOnTablet(1, 'B');
  await answer(2, 'A');
  expect(phone.panels.state.shown).toBe('otherDevice');
});

test('a paper that opened for the school alone, since its word got lost, lets no older answer through', async () => {
  const leaveDeadSpot = school.reply(POST, offline);
  await answer(1, 'A');
  await answerOnTablet(1, 'B');
  leaveDeadSpot();
  await phone.outbox.flush();
  // Now the school names the phone as the holder, though the phone has not heard of it. The
  // waiting A would be accepted from here on, so the next flush must not let it replace the
  // tablet's B.
  await say(phoneID, `/examMock/${PAPER.mockExam}/info`);
  await phone.outbox.flush();
  await reopen();
  expect(held()).toBe('B--');
});
