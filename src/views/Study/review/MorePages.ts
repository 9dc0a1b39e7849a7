import {orNone, type Failure} from '../../../hooks/useFailure';
import {Store} from '../../../utils/Store';
import {Toast} from '../../../utils/Toast';

export interface Page<Row> {
  list?: Row[];
  count: number;
}
interface PagesState<Row> {
  rows: readonly Row[];
  /** How many there are in all. */
  count: number;
  /** Nothing has been answered yet. */
  loading: boolean;
  /** Why the last page did not come. */
  error?: Failure;
}

/**
 * A list that grows by "点击加载更多". Each tap asks for the next page, also while another one is on its way; one that
 * did not come is asked for again by the next tap.
 */
export class MorePages<Row> extends Store<PagesState<Row>> {
  private readonly asked = new Set<number>();
  private readonly pages = new Map<number, Row[]>();

  constructor(private readonly load: (page: number) => Promise<Page<Row> | undefined>) {
    super({rows: [], count: 0, loading: true});
  }

  readonly more = async (): Promise<void> => {
    let page = 1;
    while (this.asked.has(page)) page++;
    this.asked.add(page);
    try {
      const answer = await this.load(page).catch(orNone);
      if (!answer) this.asked.delete(page);
      const {list = [], count = 0} = answer ?? {};
      if (list.length) this.pages.set(page, list);
      const numbers = [...this.pages.keys()].sort((one, other) => one - other);
      const rows = numbers.flatMap((number) => this.pages.get(number) ?? []);
      this.set({loading: false, error: undefined, rows, ...(list.length > 0 && {count})});
    } catch (failure) {
      this.asked.delete(page);
      this.set({loading: false, error: failure as Failure});
      Toast.showError(failure);
    }
  };
}
