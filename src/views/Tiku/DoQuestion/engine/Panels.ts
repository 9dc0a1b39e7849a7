import {Store} from '../../../../utils/Store';

export type PanelName =
  | 'answerCard'
  | 'handIn'
  | 'notes'
  | 'more'
  | 'calculator'
  | 'lastQuestion'
  | 'oneChoice'
  | 'otherDevice'
  | 'checkIn'
  | 'guide';

/** What lies over the questions: one panel at a time. Whatever follows a panel waits until it has gone. */
export class Panels extends Store<{shown?: PanelName}> {
  /** Also while it slides away. */
  private present?: PanelName;
  /** Opens when the present one has gone; the last that was asked for. */
  private next?: PanelName;
  private readonly waiting: (() => void)[] = [];

  constructor() {
    super({});
  }

  readonly open = (name: PanelName): void => {
    if (this.state.shown === name) return;
    this.next = name;
    this.close();
  };

  /** Closes what is open, then goes on. */
  readonly close = (then?: () => void): void => {
    if (then) this.waiting.push(then);
    if (this.present) this.set({shown: undefined});
    else this.goOn();
  };

  readonly toggle = (name: PanelName): void => (this.state.shown === name ? this.close() : this.open(name));

  /** The hide callback of every panel. */
  readonly hidden = (): void => {
    this.present = undefined;
    this.goOn();
  };

  private goOn() {
    while (!this.present && this.waiting.length) this.waiting.shift()?.();
    if (this.present || !this.next) return;
    this.present = this.next;
    this.next = undefined;
    this.set({shown: this.present});
  }
}
