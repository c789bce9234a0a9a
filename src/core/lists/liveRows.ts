import { Subject } from '../live/subject';
import type { ListKeys } from './pages';
import {
  added,
  changed,
  type KeyOf,
  type ListData,
  type RowChange,
  withFields,
} from './rowChanges';

/** All that a screen shows of a list. It is replaced as a whole, never changed. */
export interface ListState<Row, Extra = unknown> {
  /** Nothing until the first reply. */
  data?: ListData<Row, Extra>;
  /** The sort and filter with which the rows were read. */
  query: ListKeys;
  /** Why the first rows could not be read. */
  failure?: unknown;
  /** Rows for another sort or filter are on their way. */
  isFiltering: boolean;
  /**
   * There is a next page. `coming`: it is read when the user gets near the end of the list.
   * `failed`: it could not be read.
   */
  more?: 'coming' | 'failed';
  /** The number of the load that has brought the rows. */
  version: number;
  /** The rows are the first ones, or the same read again: the list does not scroll to its top. */
  keepsPlace: boolean;
}

/** The rows of a list on the screen, which can change while they are being read. */
export class LiveRows<Row extends object, Extra> {
  readonly changes = new Subject<void>();
  /** The rows at the start of the load under way, and the changes made since. */
  private loading?: { from?: ListData<Row, Extra>; changes: RowChange<Row>[] };

  constructor(
    readonly keyOf: KeyOf<Row>,
    protected current: ListState<Row, Extra>,
  ) {}

  get state() {
    return this.current;
  }

  get objects(): Row[] {
    return this.current.data?.objects ?? [];
  }

  /** Changes a row, also one whose page is still on its way. */
  merge(key: unknown, fields: Partial<Row> | ((row: Row) => Partial<Row>)) {
    this.change((row) => {
      if (this.keyOf(row) !== key) return row;
      return withFields(row, typeof fields === 'function' ? fields(row) : fields);
    });
  }

  remove(key: unknown) {
    this.change((row) => (this.keyOf(row) === key ? undefined : row));
  }

  /** Puts a row on top, in place of the one with its key. */
  unshift(row: Row) {
    this.apply((data) => added(data, row, 'top', this.keyOf));
  }

  /** Puts a row at the end, in place of the one with its key. */
  push(row: Row) {
    this.apply((data) => added(data, row, 'foot', this.keyOf));
  }

  private change(change: (row: Row) => Row | undefined) {
    this.apply((data) => changed(data, change));
  }

  private apply(change: RowChange<Row>) {
    this.loading?.changes.push(change);
    const { data } = this.current;
    const next = data && change(data);
    if (next !== data) this.show({ data: next });
  }

  protected show(fields: Partial<ListState<Row, Extra>>) {
    this.current = { ...this.current, ...fields };
    this.changes.next();
  }

  protected beginLoad() {
    this.loading = { from: this.current.data, changes: [] };
  }

  /**
   * Shows how a load has ended, with the rows that it brought. The changes made meanwhile are
   * repeated on them: the reply may not know of them yet.
   */
  protected endLoad(state: Partial<ListState<Row, Extra>>, read?: { objects: Row[] }) {
    const { from, changes = [] } = this.loading ?? {};
    this.loading = undefined;
    if (!read) return this.show(state);
    const data = { total: 0, ...from, ...read } as ListData<Row, Extra>;
    this.show({ ...state, data: changes.reduce((latest, change) => change(latest), data) });
  }
}
