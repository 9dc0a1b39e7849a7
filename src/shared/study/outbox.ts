import {AppState} from 'react-native';

import {examTempApi, type AnswerSnapshot} from '../../services/examTempApi';
import {presentStudent} from '../../services/presentStudent';
import {studyPlanApi} from '../../services/studyPlanApi';
import {tikuApi} from '../../services/tikuApi';
import {emit, listen} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import {NETWORK_FAILURE, type RequestFailure} from '../../utils/request/fetchRequest';
import {isSignedOut, mayPass} from '../../utils/request/mayPass';
import {network} from '../../utils/request/network';
import {Storage} from '../../utils/storage/Storage';
import {HeldAnswers, isAnsweredElsewhere, type SatAnswer} from './heldAnswers';

interface Signed {
  /** Who gave the answer; "" for a visitor, whose answers nobody keeps. */
  uid: string;
}
type SatLetter = Signed & SatAnswer;
interface RecordLetter extends Signed {
  record: Parameters<typeof tikuApi.questionRecord>[0];
  /** The parts of a case that the student may have answered in an earlier practice, where that answer hasn't come yet. */
  earlier?: number[];
}
/** An answer for the school: of a sat paper or of a practice, or all those of a re-practice. */
export type Letter =
  | SatLetter
  | RecordLetter
  | (Signed & {report: Parameters<typeof studyPlanApi.postFinishHomeworkReport>[0]});

/** What the school answers when the paper is open elsewhere. */
export const OTHER_DEVICE = 10001;
const UNSENT = 'UNSENT_ANSWERS';

/** The screen shows an answer before the phone is busy with keeping and sending it. */
const PAUSE = 50;
/** A list loads after the answers that still wait have gone, but no later than this: on a slow line it comes without them. */
const PATIENCE = 1500;
/** A student who takes the paper back from another device within this time has not answered the same question there. */
const AT_ONCE = 30_000;

/** Papers share questions: an answer belongs to the attempt that it was given in. */
type Place = number | 'practice' | 'report';
const nameOf = (uid: string, place: Place, id: number | string) => `${uid} ${place} ${id}`;
function nameOfLetter(letter: Letter): string {
  if ('snapshot' in letter) return nameOf(letter.uid, letter.snapshot.examTempID, letter.snapshot.questionID);
  if ('report' in letter) return nameOf(letter.uid, 'report', letter.report.exercises_id);
  return nameOf(letter.uid, 'practice', letter.record.questionID);
}

/** A text that nobody can read holds none. */
function lettersIn(text: string | null): (readonly [name: string, letter: Letter])[] {
  try {
    return (JSON.parse(text ?? '[]') as Letter[]).map((letter) => [nameOfLetter(letter), letter] as const);
  } catch {
    return [];
  }
}

/** The school may take the same answer later, also after a new sign-in, or once the paper is this device's again. */
const isToWait = (failure: RequestFailure) => mayPass(failure) || isSignedOut(failure) || failure.code === OTHER_DEVICE;

/** The school keeps a case as a whole: the parts that the student didn't touch now go out as it holds them. */
async function withEarlier({uid, record, earlier = []}: RecordLetter): Promise<RecordLetter['record']> {
  if (!earlier.length) return record;
  const text = await tikuApi.getQuestionAnswerRecord({questionId: record.questionID}).catch((failure: RequestFailure) => {
    if (isToWait(failure)) throw failure;
  });
  // Another student may have signed in meanwhile: the letter waits for its own.
  if (uid && (await presentStudent().catch(harmless)) !== uid) throw NETWORK_FAILURE;
  try {
    const held = JSON.parse(text || '[]') as {questionID: number | string}[];
    const parts = (JSON.parse(record.answer) as typeof held).map((part) =>
      earlier.includes(Number(part.questionID)) ? (held.find(({questionID}) => String(questionID) === String(part.questionID)) ?? part) : part,
    );
    return {...record, answer: JSON.stringify(parts)};
  } catch {
    // What nobody can read is replaced.
    return record;
  }
}

function post(letter: Letter): Promise<unknown> {
  if ('snapshot' in letter) return examTempApi.addExamTempRecord(letter.snapshot);
  return 'report' in letter ? studyPlanApi.postFinishHomeworkReport(letter.report) : tikuApi.questionRecord(letter.record);
}

/**
 * The way of the students' answers to the school: one after the other, of each question the newest, each under its own
 * student's sign-in. An answer stays on the phone until it has arrived, so that neither a dead spot nor a closed app
 * nor an expired sign-in loses it.
 */
export class Outbox {
  private letters = new Map<string, Letter>();
  /** Each goes out when its question has been left, or when the app starts again. */
  private readonly drafts = new Map<string, Letter>();
  private found?: Promise<void>;
  /** The names of the letters that this run of the app has sent or given up: an older one that is found later counts no more. */
  private readonly overtaken = new Set<string>();
  private delivery?: Promise<void>;
  private storing?: ReturnType<typeof setTimeout>;
  /** Why the school has not taken a letter at its last try. */
  private readonly refusals = new WeakMap<Letter, RequestFailure>();
  /** The letter that is on its way just now. */
  private posting?: Letter;
  /**
   * Of each answer that a student has just given: what tells him that another device has his paper, and the time when he gave
   * it. That time is 0 once a try has failed for another reason, for then he may have been on the other device since.
   */
  private readonly givers = new WeakMap<Letter, {at: number; onTakenOver: () => void}>();
  private readonly held = new HeldAnswers();

  constructor() {
    network.subscribe(() => void (network.isOnline() && this.recover()));
    AppState.addEventListener('change', (state) => void (state === 'active' && this.recover()));
    listen('Login', () => this.recover());
  }

  /**
   * Resolves when all letters have been tried, with why the school has not taken this one. Who has just given the answer
   * is told when another device has the paper, however late that shows.
   */
  async send(letter: Letter, onTakenOver?: () => void): Promise<RequestFailure | undefined> {
    const name = nameOfLetter(letter);
    if (onTakenOver) this.givers.set(letter, {at: Date.now(), onTakenOver});
    if ('snapshot' in letter) {
      this.held.send(letter);
      this.keepClock(letter.snapshot);
    }
    // To the end, so that the newest answer is the last that the school hears.
    this.letters.delete(name);
    this.letters.set(name, letter);
    this.drafts.delete(name);
    this.overtaken.add(name);
    this.store();
    await this.recover();
    return this.refusals.get(letter);
  }

  /**
   * Each answer tells the school how much time is left. Those that still wait take over the newest time, so that the clock
   * doesn't go back when they arrive. Papers of which the school keeps no attempt all have the id 0, but not one clock.
   */
  private keepClock({examTempID, remainTime}: AnswerSnapshot) {
    for (const letter of this.letters.values()) {
      if (!('snapshot' in letter) || !examTempID || letter.snapshot.examTempID !== examTempID) continue;
      letter.snapshot = {...letter.snapshot, remainTime: Math.min(letter.snapshot.remainTime, remainTime)};
    }
  }

  /** An answer that the school is not to hear yet. */
  keepDraft(letter: Letter): void {
    if ('snapshot' in letter) this.held.note(letter);
    this.drafts.set(nameOfLetter(letter), letter);
    this.store();
  }

  /** The question has no answer any more. */
  dropDraft(letter: Letter): void {
    if (this.drafts.delete(nameOfLetter(letter))) this.store();
  }

  /** Nothing more goes out of these questions. */
  forget(uid: string, place: Place, questionIDs: number[]): void {
    for (const id of questionIDs) {
      const name = nameOf(uid, place, id);
      this.letters.delete(name);
      this.drafts.delete(name);
      this.overtaken.add(name);
    }
    this.store();
  }

  /** The student's account is gone, and nobody is left to send for. */
  forgetStudent(uid: string): void {
    for (const kept of [this.letters, this.drafts]) kept.forEach((letter, name) => letter.uid === uid && kept.delete(name));
    this.store();
  }

  /**
   * Loads what the student's answers change: a list that they lie over, or figures that count them. Most arrive before;
   * those that the school may not have had by then come along, the newest last. `uid` is "" while the school hasn't said
   * who has signed in. `heldIn` reads from a sat paper how the school holds its questions.
   */
  async load<Answer>(
    ask: () => Promise<Answer>,
    heldIn: (answer: Answer) => AnswerSnapshot[] = () => [],
  ): Promise<{answer: Answer; uid: string; unsent: Letter[]}> {
    await Promise.race([this.recover(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    const before = this.underway();
    const [uid, answer] = await Promise.all([presentStudent().catch(() => ''), ask()]);
    const newest = this.keepNewest(new Set([...before, ...this.underway()]), heldIn(answer));
    return {answer, uid, unsent: newest.filter((letter) => letter.uid === uid)};
  }

  /** Also sends what an earlier run of the app left behind. */
  async recover(): Promise<void> {
    await this.find().catch(harmless);
    return this.flush();
  }

  /** Reads what an earlier run left behind, once. Where the phone can't read it, the next occasion tries again. */
  private find(): Promise<void> {
    return (this.found ??= Storage.getStorageValue(UNSENT).then(
      (text) => {
        const left = lettersIn(text).filter(([name]) => !this.overtaken.has(name));
        this.letters = new Map([...left, ...this.letters]);
      },
      (failure) => {
        this.found = undefined;
        throw failure;
      },
    ));
  }

  flush(): Promise<void> {
    if (!this.letters.size) return Promise.resolve();
    return (this.delivery ??= this.deliver());
  }

  /** The oldest first: the school may still be hearing one that has a newer one after it. */
  private underway(): Letter[] {
    const waiting = [...this.letters.values()];
    return this.posting && !waiting.includes(this.posting) ? [this.posting, ...waiting] : waiting;
  }

  /** Compares the letters with a sat paper that has just come. Returns those that it doesn't replace. */
  private keepNewest(letters: Set<Letter>, paper: AnswerSnapshot[]): Letter[] {
    const present = this.held.load(paper);
    return [...letters].flatMap((letter) => {
      const now = 'snapshot' in letter && present(letter);
      return now ? (this.renew(letter, now) ?? []) : letter;
    });
  }

  /**
   * The paper has just been loaded, so the school takes this device's answers again, and the letter may go. But if `now`,
   * the answer that came with the paper, was given on another device since, that one stays.
   */
  private renew(letter: SatLetter, now: AnswerSnapshot): Letter | undefined {
    const name = nameOfLetter(letter);
    const waiting = this.letters.get(name);
    if (waiting && waiting !== letter) {
      // The student has changed his answer since: the newer letter goes in place of this one. But the school may have got
      // this one already, and must not take it for another device's.
      this.held.send(letter);
      return undefined;
    }
    if (!isAnsweredElsewhere(letter, now) || this.isJustGiven(letter)) {
      // The time that has passed on the other device stays so.
      const remainTime = Math.min(letter.snapshot.remainTime, now.remainTime || Infinity);
      // In a new record, for a refusal of the old one may still be on its way, and would hold this one up.
      const renewed = {...letter, snapshot: {...letter.snapshot, remainTime}};
      this.held.send(renewed);
      if (waiting) this.letters.set(name, renewed);
      return renewed;
    }
    this.letters.delete(name);
    this.store();
    if (!waiting || (this.posting && nameOfLetter(this.posting) === name)) {
      // This letter has gone out already. If it reaches the school only now, it replaces the newer answer there: so that
      // one is sent once more, after it.
      this.held.send(letter);
      void this.send({uid: letter.uid, snapshot: now});
    }
    return undefined;
  }

  /** Another device has its paper: only when that is loaded here again it shows whether the question was answered there. */
  private waitsForPaper(letter: Letter): boolean {
    return this.refusals.get(letter)?.code === OTHER_DEVICE;
  }

  /** The student gave the answer a moment ago, and another device had the paper: whatever the school holds of the question is older. */
  private isJustGiven(letter: Letter): boolean {
    return this.waitsForPaper(letter) && Date.now() - (this.givers.get(letter)?.at ?? 0) < AT_ONCE;
  }

  /** Tries each letter of the present student once: one that the school can't take must not hold up the others. */
  private async deliver() {
    const tried = new Set<Letter>();
    let hasArrived = false;
    const isLeft = (letter: Letter) => !tried.has(letter) && !this.waitsForPaper(letter);
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    for (;;) {
      const present = await presentStudent().catch(harmless);
      const letter = [...this.letters.values()].find((each) => (!each.uid || each.uid === present) && isLeft(each));
      if (!letter) break;
      tried.add(letter);
      const failure = await this.sendOut(letter).then(() => undefined, (reason: RequestFailure) => reason);
      this.posting = undefined;
      this.settle(letter, failure);
      hasArrived ||= !failure;
      if (failure !== NETWORK_FAILURE || network.isOnline()) continue;
      // The phone itself says that it has no connection: all others would get lost, too.
      [...this.letters.values()].filter(isLeft).forEach((each) => this.settle(each, failure));
      break;
    }
    // In the same step as the last look, so that no letter falls between two deliveries.
    this.delivery = undefined;
    if (hasArrived) emit('answersArrived');
  }

  private async sendOut(letter: Letter): Promise<unknown> {
    const whole = 'record' in letter && letter.earlier ? {...letter, record: await withEarlier(letter)} : letter;
    // The list may have been cleared meanwhile, or a newer answer have taken this one's place.
    if (this.letters.get(nameOfLetter(letter)) !== letter) return undefined;
    this.posting = letter;
    return post(whole);
  }

  /** After a try: the letter has arrived, waits for the next one, or is given up. */
  private settle(letter: Letter, failure?: RequestFailure) {
    if (failure) this.hearRefusal(letter, failure);
    const name = nameOfLetter(letter);
    const isKept = failure && letter.uid && isToWait(failure);
    if (!isKept && this.letters.get(name) === letter) {
      this.letters.delete(name);
      // A letter without a student only tells his place: newer answers to the same question may have overtaken it.
      if (!failure && letter.uid && 'snapshot' in letter) this.held.arrive(letter);
    }
    this.store();
  }

  private hearRefusal(letter: Letter, failure: RequestFailure) {
    this.refusals.set(letter, failure);
    const giver = this.givers.get(letter);
    if (failure.code === OTHER_DEVICE) giver?.onTakenOver();
    else if (giver) giver.at = 0;
  }

  /** What nobody has read yet must not be replaced. */
  private store() {
    this.storing ??= setTimeout(() => {
      this.storing = undefined;
      this.find().then(() => this.write()).catch(harmless);
    }, PAUSE);
  }

  private write(): Promise<void> {
    const all = [...this.letters.values(), ...this.drafts.values()].filter(({uid}) => uid);
    return all.length ? Storage.set(UNSENT, all) : Storage.remove(UNSENT);
  }
}

/** The phone has one for all its students. */
export const outbox = new Outbox();
