import {AppState} from 'react-native';

import {examTempApi, type AnswerSnapshot} from '../../services/examTempApi';
import {presentStudent} from '../../services/presentStudent';
import {questionRecord} from '../../services/questionRecord';
import {listen} from '../events';
import type {RequestFailure} from '../request/fetchRequest';
import {mayPass} from '../request/mayPass';
import {network} from '../request/network';
import {Storage} from '../storage/Storage';

/** An answer for the school: of a sat paper, or of a practice. */
export type Letter = {
  /** Who gave it; "" for a visitor, whose answers nobody keeps. */
  uid: string;
  /** Given while the question was being left, or earlier: nobody is there to hear of a refusal. */
  isLeaving?: boolean;
} & ({snapshot: AnswerSnapshot} | {record: Parameters<typeof questionRecord>[0]});

/** What the school answers when the paper is open elsewhere. */
export const OTHER_DEVICE = 10001;
const UNSENT = 'UNSENT_ANSWERS';

/** The screen shows an answer before the phone is busy with keeping and sending it. */
const PAUSE = 50;

type Kind = 'paper' | 'practice';
const nameOf = (uid: string, kind: Kind, questionID: number | string) => `${uid} ${kind} ${questionID}`;
const nameOfLetter = (letter: Letter) =>
  'snapshot' in letter ? nameOf(letter.uid, 'paper', letter.snapshot.questionID) : nameOf(letter.uid, 'practice', letter.record.questionID);
const post = (letter: Letter) => ('snapshot' in letter ? examTempApi.addExamTempRecord(letter.snapshot) : questionRecord(letter.record));

/** The school may take the same answer later, also after a new sign-in, or once the paper is this device's again. */
const isToWait = (failure: RequestFailure) => mayPass(failure) || failure.code === 401 || failure.code === OTHER_DEVICE;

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

  constructor() {
    network.subscribe(() => void (network.isOnline() && this.flush()));
    AppState.addEventListener('change', (state) => void (state === 'active' && this.flush()));
    listen('Login', () => this.flush());
  }

  /** Resolves when all letters have been tried. */
  send(letter: Letter): Promise<void> {
    const name = nameOfLetter(letter);
    // To the end, so that the newest answer is the last that the school hears.
    this.letters.delete(name);
    this.letters.set(name, letter);
    this.store();
    return this.flush();
  }

  /** The one answer that the school is not to hear yet. */
  setDraft(letter: Letter | undefined): void {
    if (!letter && !this.draft) return;
    this.draft = letter;
    this.store();
  }

  /** Nothing more goes out of these questions. */
  forget(uid: string, kind: Kind, questionIDs: number[]): void {
    questionIDs.forEach((id) => this.letters.delete(nameOf(uid, kind, id)));
    this.draft = undefined;
    this.store();
  }

  /** The student's account is gone, and nobody is left to send for. */
  forgetStudent(uid: string): void {
    [...this.letters].forEach(([name, letter]) => letter.uid === uid && this.letters.delete(name));
    if (this.draft?.uid === uid) this.draft = undefined;
    this.store();
  }

  /** What the school has not got yet, the newest last. */
  get unsent(): Letter[] {
    return [...this.letters.values()];
  }

  /** Also sends what an earlier run of the app left behind. */
  async recover(): Promise<void> {
    this.found ??= Storage.get<Letter[]>(UNSENT, [])
      .then((left = []) => {
        const found = left.map((letter) => [nameOfLetter(letter), {...letter, isLeaving: true}] as const);
        this.letters = new Map([...found, ...this.letters]);
      })
      .catch(() => undefined);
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
      const present = await presentStudent().catch(() => undefined);
      const entry = [...this.letters].find(([, letter]) => !tried.has(letter) && (!letter.uid || letter.uid === present));
      if (!entry) break;
      const [name, letter] = entry;
      tried.add(letter);
      const failure = await post(letter).then(() => undefined, (reason: RequestFailure) => reason);
      const isKept = failure && letter.uid && isToWait(failure);
      if (!isKept && this.letters.get(name) === letter) this.letters.delete(name);
      this.store();
      if (failure) this.onRefused?.(letter, failure);
    }
    // In the same step as the last look, so that no letter falls between two deliveries.
    this.delivery = undefined;
  }

  private store() {
    this.storing ??= setTimeout(() => {
      this.storing = undefined;
      const all = [...this.letters.values(), ...(this.draft ? [this.draft] : [])].filter(({uid}) => uid);
      const stored = all.length ? Storage.set(UNSENT, all) : Storage.remove(UNSENT);
      stored.catch(() => undefined);
    }, PAUSE);
  }
}

/** The phone has one for all its students. */
export const outbox = new Outbox();
