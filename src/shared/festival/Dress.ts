import {Store, useStore} from '../../utils/Store';

/** What a view takes of the festival's skin. It is read before the view opens, which then never shows undressed. */
export class Dress<Part> extends Store<{part: Part}> {
  private reads = 0;

  constructor(
    private readonly load: () => Promise<Part>,
    plain: Part,
  ) {
    super({part: plain});
  }

  /** Only the newest reading counts. */
  async read() {
    const read = ++this.reads;
    const part = await this.load();
    if (read === this.reads) this.set({part});
  }
}

export const useDress = <Part>(dress: Dress<Part>): Part => useStore(dress, ({part}) => part);
