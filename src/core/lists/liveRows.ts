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
  /** The sort and filter that the rows answer. */
  query: ListKeys;
  /** Why the first rows could not be read. */
  failure?: unknown;
  /** Rows for another sort or filter are on their way. */
  isFiltering: boolean;
  /** Whether the next page is loading or has failed. */
  more?: 'loading' | 'failed';
  /** The number of the load that has brought the rows. */
  version: number;
  /** The same rows were read again: the list does not scroll to the top. */
  keepsPlace: boolean;
}

/** The rows of a list on the screen, which change while they are read. */
export class LiveRows<Row extends object, Extra> {
  readonly changes = new Subject<void>();
  private loading = false;
  /** Changes made during a load. They are repeated on its reply, which may not know of them yet. */
  private late: RowChange<Row>[] = [];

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
    if (this.loading) this.late.push(change);
    const { data } = this.current;
    const next = data && change(data);
    if (next !== data) this.show({ data: next });
  }

  protected show(fields: Partial<ListState<Row, Extra>>) {
    this.current = { ...this.current, ...fields };
    this.changes.next();
  }

  /** Set at the start and the end of a load: changes in between are repeated on its reply. */
  protected set isLoading(isLoading: boolean) {
    this.loading = isLoading;
    this.late = [];
  }

  protected withLateChanges(data: ListData<Row, Extra>) {
    return this.late.reduce((latest, change) => change(latest), data);
  }
}
