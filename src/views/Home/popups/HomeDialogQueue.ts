import {Storage} from '../../../utils/storage/Storage';
import {Store} from '../../../utils/Store';

/** Who takes part: the school's pictures, an agreement to sign, and what follows them. */
export type Turn = 'homeDialog' | 'singDialog' | 'tail';

/** Between two dialogs. */
export const PAUSE = 500;

/** Lets Home's dialogs show one at a time, in the order in which they asked, and none before the consent to the school's terms. */
export class HomeDialogQueue extends Store<{shown?: Turn}> {
  private waiting: Turn[] = [];
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly onTurn: (turn: Turn) => void) {
    super({});
  }

  ask(turn: Turn): void {
    if (this.waiting.includes(turn)) return;
    this.waiting.push(turn);
    if (this.waiting.length === 1) void this.grant();
  }

  /** A dialog gives its place to the next once it has gone. */
  release(turn: Turn): void {
    this.waiting = this.waiting.filter((each) => each !== turn);
    if (this.state.shown !== turn) return;
    this.set({shown: undefined});
    void this.grant();
  }

  /** Also after the consent: then the first one waits already. */
  readonly grant = async (): Promise<void> => {
    const consent = await Storage.getStorageValue('Agreement').catch(() => null);
    if (consent !== '1') return;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      const [turn] = this.waiting;
      if (!turn || this.state.shown) return;
      this.set({shown: turn});
      this.onTurn(turn);
    }, PAUSE);
  };

  end(): void {
    clearTimeout(this.timer);
    this.waiting = [];
  }
}
