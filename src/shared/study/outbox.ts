import {AppState} from 'react-native';

import {examTempApi, type AnswerSnapshot} from '../../services/examTempApi';
import {presentStudent} from '../../services/presentStudent';
import {studyPlanApi} from '../../services/studyPlanApi';
import {tikuApi} from '../../services/tikuApi';
import {listen} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import type {RequestFailure} from '../../utils/request/fetchRequest';
import {isSignedOut, mayPass} from '../../utils/request/mayPass';
import {network} from '../../utils/request/network';
import {Storage} from '../../utils/storage/Storage';

/** An answer for the school: of a sat paper or of a practice, or all those of a re-practice. */
export type Letter = {
  /** Who gave it; "" for a visitor, whose answers nobody keeps. */
  uid: string;
} & ({snapshot: AnswerSnapshot} | {record: Parameters<typeof tikuApi.questionRecord>[0]} | {report: Parameters<typeof studyPlanApi.postFinishHomeworkReport>[0]});

/** What the school answers when the paper is open elsewhere. */
export const OTHER_DEVICE = 10001;
const UNSENT = 'UNSENT_ANSWERS';

/** The screen shows an answer before the phone is busy with keeping and sending it. */
const PAUSE = 50;
/** What is loaded goes by the answers that the school has; a slow line must not hold it up. */
const PATIENCE = 1500;

/** Papers share questions: an answer belongs to the attempt that it was given in. */
type Place = number | 'practice' | 'report';
const nameOf = (uid: string, place: Place, id: number | string) => `${uid} ${place} ${id}`;
function nameOfLetter(letter: Letter): string {
  if ('snapshot' in letter) return nameOf(letter.uid, letter.snapshot.examTempID, letter.snapshot.questionID);
  if ('report' in letter) return nameOf(letter.uid, 'report', letter.report.exercises_id);
  return nameOf(letter.uid, 'practice', letter.record.questionID);
}

function post(letter: Letter): Promise<unknown> {
  if ('snapshot' in letter) return examTempApi.addExamTempRecord(letter.snapshot);
  return 'report' in letter ? studyPlanApi.postFinishHomeworkReport(letter.report) : tikuApi.questionRecord(letter.record);
}

/** The school may take the same answer later, also after a new sign-in, or once the paper is this device's again. */
const isToWait = (failure: RequestFailure) => mayPass(failure) || isSignedOut(failure) || failure.code === OTHER_DEVICE;

/**
 * The way of the students' answers to the school: one after the other, of each question the newest, each under its own
 * student's sign-in. An answer stays on the phone until it has arrived, so that neither a dead spot nor a closed app
 * nor an expired sign-in loses it.
 */
export class Outbox {
  /** The screen that gives the answers hears what the school refuses. */
  onRefused?: (letter: Letter, failure: RequestFailure) => void;
  private letters = new Map<string, Letter>();
  /** Goes out when its question is left, or when the app starts again. */
  private draft?: Letter;
  private found?: Promise<void>;
  private delivery?: Promise<void>;
  private storing?: ReturnType<typeof setTimeout>;
  private readonly refusals = new WeakMap<Letter, RequestFailure>();

  constructor() {
    network.subscribe(() => void (network.isOnline() && this.flush()));
    AppState.addEventListener('change', (state) => void (state === 'active' && this.flush()));
    listen('Login', () => this.flush());
  }

  /** Resolves when all letters have been tried, with why the school has not taken this one. */
  async send(letter: Letter): Promise<RequestFailure | undefined> {
    const name = nameOfLetter(letter);
    // To the end, so that the newest answer is the last that the school hears.
    this.letters.delete(name);
    this.letters.set(name, letter);
    this.store();
    await this.flush();
    return this.refusals.get(letter);
  }

  /** The one answer that the school is not to hear yet. */
  setDraft(letter: Letter | undefined): void {
    if (!letter && !this.draft) return;
    this.draft = letter;
    this.store();
  }

  /** Nothing more goes out of these questions. */
  forget(uid: string, place: Place, questionIDs: number[]): void {
    questionIDs.forEach((id) => this.letters.delete(nameOf(uid, place, id)));
    this.draft = undefined;
    this.store();
  }

  /** The student's account is gone, and nobody is left to send for. */
  forgetStudent(uid: string): void {
    [...this.letters].forEach(([name, letter]) => letter.uid === uid && this.letters.delete(name));
    if (this.draft?.uid === uid) this.draft = undefined;
    this.store();
  }

  /**
   * Loads what the student's answers change: a list that they lie over, or figures that count them. Most arrive before;
   * those that the school may not have had by then come along, the newest last. `uid` is "" while the school hasn't said
   * who has signed in.
   */
  async load<Answer>(ask: () => Promise<Answer>): Promise<{answer: Answer; uid: string; unsent: Letter[]}> {
    await Promise.race([this.recover(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    const before = [...this.letters.values()];
    const [uid, answer] = await Promise.all([presentStudent().catch(() => ''), ask()]);
    return {answer, uid, unsent: [...before, ...this.letters.values()].filter((letter) => letter.uid === uid)};
  }

  /** Also sends what an earlier run of the app left behind. */
  async recover(): Promise<void> {
    this.found ??= Storage.get<Letter[]>(UNSENT, [])
      .then((left = []) => {
        const found = left.map((letter) => [nameOfLetter(letter), letter] as const);
        this.letters = new Map([...found, ...this.letters]);
      })
      .catch(harmless);
    await this.found;
    return this.flush();
  }

  flush(): Promise<void> {
    if (!this.letters.size) return Promise.resolve();
    return (this.delivery ??= this.deliver());
  }

  /** Tries each letter of the present student once: one that the school can't take must not hold up the others. */
  private async deliver() {
    const tried = new Set<Letter>();
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    for (;;) {
      const present = await presentStudent().catch(harmless);
      const entry = [...this.letters].find(([, letter]) => !tried.has(letter) && (!letter.uid || letter.uid === present));
      if (!entry) break;
      const [name, letter] = entry;
      tried.add(letter);
      const failure = await post(letter).then(() => undefined, (reason: RequestFailure) => reason);
      const isKept = failure && letter.uid && isToWait(failure);
      if (!isKept && this.letters.get(name) === letter) this.letters.delete(name);
      this.store();
      if (!failure) continue;
      this.refusals.set(letter, failure);
      this.onRefused?.(letter, failure);
    }
    // In the same step as the last look, so that no letter falls between two deliveries.
    this.delivery = undefined;
  }

  private store() {
    this.storing ??= setTimeout(() => {
      this.storing = undefined;
      const all = [...this.letters.values(), ...(this.draft ? [this.draft] : [])].filter(({uid}) => uid);
      const stored = all.length ? Storage.set(UNSENT, all) : Storage.remove(UNSENT);
      stored.catch(harmless);
    }, PAUSE);
  }
}

/** The phone has one for all its students. */
export const outbox = new Outbox();
