import type {AnswerSnapshot} from '../../services/examTempApi';

/** An answer of a sat paper. */
export interface SatAnswer {
  snapshot: AnswerSnapshot;
  /** Marks of all answers to the question that the school may have from this phone, or had when the paper was loaded. */
  held?: number[];
}

/** Without ids, reference answers and the addresses of their pictures: the school may renew them. */
const givenIn = ({answer}: AnswerSnapshot): string => answer && JSON.stringify(JSON.parse(answer), ['answer', 'checked', 'value']);

const questionOf = ({examTempID, questionID}: AnswerSnapshot) => `${examTempID} ${questionID}`;

/** A number in place of the text: each letter that a student types makes a new answer, and all of them have to be known again. */
const markOf = (text: string): number => [...text].reduce((mark, letter) => (Math.imul(mark, 31) + letter.codePointAt(0)!) | 0, 0);

/**
 * What the school may hold of each question of a sat paper as far as this phone knows: the answer that came with the
 * paper, and what has gone out since. The school doesn't say when it got an answer; but one that is none of these was
 * given on another device.
 */
export class HeldAnswers {
  private readonly marks = new Map<string, number[]>();

  /** Answers how the paper holds a question. */
  load(paper: AnswerSnapshot[]): (letter: SatAnswer) => AnswerSnapshot | undefined {
    const present = new Map(paper.map((snapshot) => [questionOf(snapshot), snapshot]));
    paper.forEach((snapshot) => this.arrive({snapshot}));
    return ({snapshot}) => present.get(questionOf(snapshot));
  }

  /** A new answer keeps what is held before it. */
  note(letter: SatAnswer): void {
    letter.held = this.marks.get(questionOf(letter.snapshot));
  }

  /** From now on the school may have it, also when no word of that comes back. */
  send(letter: SatAnswer): void {
    this.note(letter);
    if (letter.held) this.marks.set(questionOf(letter.snapshot), [...letter.held, markOf(givenIn(letter.snapshot))]);
  }

  /** The school has it, and has taken nothing after it. */
  arrive({snapshot}: SatAnswer): void {
    this.marks.set(questionOf(snapshot), [markOf(givenIn(snapshot))]);
  }
}

/** Whether `now`, which the school holds, comes from another device. Where it holds nothing, there is no newer answer to keep. */
export function isAnsweredElsewhere({snapshot, held}: SatAnswer, now: AnswerSnapshot): boolean {
  const given = givenIn(now);
  return Boolean(held && given && given !== givenIn(snapshot) && !held.includes(markOf(given)));
}
