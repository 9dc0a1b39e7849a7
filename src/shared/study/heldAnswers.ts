import type {AnswerSnapshot} from '../../services/examTempApi';

/** An answer of a sat paper. */
export interface SatAnswer {
  snapshot: AnswerSnapshot;
  /** What the school may hold of the question while no other device answers it. Earlier versions of the app kept none. */
  held?: string[];
}

const questionOf = ({examTempID, questionID}: AnswerSnapshot) => `${examTempID} ${questionID}`;

/**
 * What the school may hold of each question of a sat paper as far as this phone knows: the answer that came with the
 * paper, and what has gone out since. The school doesn't say when it got an answer; but one that is none of these was
 * given on another device.
 */
export class HeldAnswers {
  private readonly answers = new Map<string, string[]>();

  /** Answers how the paper holds a question. */
  load(paper: AnswerSnapshot[]): (letter: SatAnswer) => AnswerSnapshot | undefined {
    const present = new Map(paper.map((snapshot) => [questionOf(snapshot), snapshot]));
    present.forEach(({answer}, question) => this.answers.set(question, [answer]));
    return ({snapshot}) => present.get(questionOf(snapshot));
  }

  /** A new answer keeps what is held before it. */
  note(letter: SatAnswer): void {
    letter.held = this.answers.get(questionOf(letter.snapshot));
  }

  /** From now on the school may have it, also when no word of that comes back. */
  send(letter: SatAnswer): void {
    this.note(letter);
    if (letter.held) this.answers.set(questionOf(letter.snapshot), [...letter.held, letter.snapshot.answer]);
  }

  /** The school has it, and has taken nothing after it. */
  arrive({snapshot}: SatAnswer): void {
    this.answers.set(questionOf(snapshot), [snapshot.answer]);
  }
}

/** Where the school holds nothing, there is no newer answer to keep. */
export const isAnsweredElsewhere = ({snapshot, held}: SatAnswer, {answer}: AnswerSnapshot): boolean =>
  held !== undefined && answer !== '' && answer !== snapshot.answer && !held.includes(answer);
