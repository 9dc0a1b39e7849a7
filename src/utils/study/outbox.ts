import {examTempApi, type AnswerSnapshot} from '../../../../services/examTempApi';
import {questionRecord} from '../../../../services/questionRecord';
import type {RequestFailure} from '../../../../utils/request/fetchRequest';
import {network} from '../../../../utils/request/network';
import {Storage} from '../../../../utils/storage/Storage';

/** An answer for the school: of a sat paper, or of a practice. */
export type Letter = {
  /** Given while the question was being left, or earlier: nobody is there to hear of a refusal. */
  isLeaving?: boolean;
} & ({snapshot: AnswerSnapshot} | {record: Parameters<typeof questionRecord>[0]});

/** The screen shows an answer before the phone is busy with sending it. */
const PAUSE = 50;

const nameOf = (letter: Letter) => ('snapshot' in letter ? `paper ${letter.snapshot.questionID}` : `practice ${letter.record.questionID}`);
const post = (letter: Letter) => ('snapshot' in letter ? examTempApi.addExamTempRecord(letter.snapshot) : questionRecord(letter.record));

/** No answer came, or the sign-in has expired: the school doesn't have it yet. */
const isUndelivered = ({code}: RequestFailure) => code === 504 || code === 401;

/**
 * The way of a student's answers to the school: one after the other, of each question the newest.
 * An answer stays on the phone until it has arrived, so that neither a dead spot nor a closed app loses it.
 */
export class Outbox {
  /** The screen that gives the answers hears what the school refuses. */
  onRefused?: (letter: Letter, failure: RequestFailure) => void;
  private letters = new Map<string, Letter>();
  /** Goes out when its question is left, or when the app starts again. */
  private draft?: Letter;
  private found?: Promise<void>;
  private delivery?: Promise<void>;

  constructor(private readonly key: string) {
    network.subscribe(() => void (network.isOnline() && this.flush()));
  }

  /** Resolves when all letters have been tried. */
  send(letter: Letter): Promise<void> {
    // To the end, so that the newest answer is the last that the school hears.
    this.letters.delete(nameOf(letter));
    this.letters.set(nameOf(letter), letter);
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
  forget(kind: 'paper' | 'practice', questionIDs: number[]): void {
    questionIDs.forEach((id) => this.letters.delete(`${kind} ${id}`));
    this.draft = undefined;
    this.store();
  }

  /** Also sends what an earlier run of the app left behind. */
  async recover(): Promise<void> {
    this.found ??= Storage.get<Letter[]>(this.key, [])
      .then((left = []) => {
        const found = left.map((letter) => [nameOf(letter), {...letter, isLeaving: true}] as const);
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

  /** Tries each letter once: one that the school can't take must not hold up the others. */
  private async deliver() {
    const tried = new Set<Letter>();
    const next = () => [...this.letters].find(([, letter]) => !tried.has(letter));
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    for (let entry = next(); entry; entry = next()) {
      const [name, letter] = entry;
      tried.add(letter);
      const failure = await post(letter).then(() => undefined, (reason: RequestFailure) => reason);
      if (failure && isUndelivered(failure)) continue;
      if (this.letters.get(name) === letter) this.letters.delete(name);
      this.store();
      if (failure) this.onRefused?.(letter, failure);
    }
    // In the same step as the last look, so that no letter falls between two deliveries.
    this.delivery = undefined;
  }

  private store() {
    const all = [...this.letters.values(), ...(this.draft ? [this.draft] : [])];
    const stored = all.length ? Storage.set(this.key, all) : Storage.remove(this.key);
    stored.catch(() => undefined);
  }
}

const outboxes: Record<string, Outbox> = {};

/** Each student has an own one. */
export const outboxOf = (uid: string): Outbox => (outboxes[uid] ??= new Outbox(`UNSENT_ANSWERS${uid}`));
