import { handleError } from '../failures/errorHandler';
import { later } from '../later';
import { logged } from '../log';
import { type ListState, LiveRows } from './liveRows';
import { type ListKeys, type ListQuery, type Page, readFromTop, readNextPage } from './pages';
import { type ListData, rowsBelow, newRows } from './rowChanges';

export type { ListKeys, PagedReply } from './pages';
export type { ListData } from './rowChanges';
export type { ListState } from './liveRows';

const PAGE_SIZE = 20;
/** Rows that `refresh` reads again. Those below them stay as they are. */
const MOST_READ_AGAIN = 200;
/** The foot of the list shows that it loads only after so long: most pages come sooner. */
const LOADING_SHOWS_AFTER_MS = 250;

/** What the sort and filter sheets add for their own use. */
const SHEET_KEYS = ['isSort', 'isFilter', 'title', 'saveDefault'];

const forServer = (keys: ListKeys) =>
  Object.fromEntries(Object.entries(keys).filter(([name]) => !SHEET_KEYS.includes(name)));

interface ListOptions<Row> {
  /** What tells a row from the others; its `id` unless given. */
  keyOf?: (row: Row) => unknown;
  /** Each further page goes before the rows, in reverse order. */
  reverse?: boolean;
}

/**
 * The rows of a server list that is read page by page. Each call resolves with whether the rows
 * have come. None rejects: the list itself tells the user what went wrong.
 */
export class InfiniteList<Row extends object, Extra = unknown> extends LiveRows<Row, Extra> {
  /** The query of the load under way, or else of the last one that was answered. */
  options: ListQuery;
  hasMore = false;
  /** How many loads from the top have been sent. */
  loads = 0;
  /** Asked for further keys before the first rows are read. */
  startWith?: () => Promise<ListKeys | undefined>;

  private readonly reverse: boolean;
  /** The latest load, while it runs; the reply of an older one is dropped. */
  private running?: Promise<boolean>;
  private nextPage?: Promise<boolean>;
  private waiting?: Promise<boolean>;
  /** The row that begins the next page. */
  private next?: Row;
  /** How many rows the server's list has gained, or lost, above the next page. */
  private drift = 0;

  constructor(
    readonly url: string,
    options: ListKeys = {},
    { keyOf = (row) => Reflect.get(row, 'id'), reverse = false }: ListOptions<Row> = {},
  ) {
    const query = { skip: 0, limit: PAGE_SIZE, ...options };
    super(keyOf, { query, isFiltering: false, version: 0, keepsPlace: false });
    this.options = query;
    this.reverse = reverse;
  }

  /** Reads the first page again. */
  load() {
    return this.readTop();
  }

  /**
   * Reads all rows on the screen again, so that a user who has scrolled down keeps their place. It
   * waits for a load that the user has asked for. A failure is only logged.
   */
  refresh() {
    const start = () => {
      this.waiting = undefined;
      const least = Math.min(this.objects.length, MOST_READ_AGAIN);
      return this.readTop({ least, tell: logFailure });
    };
    if (!this.running) return start();
    this.waiting ??= this.rest().then(start);
    return this.waiting;
  }

  /** Adds the keys to the query; one without a value leaves it. It is sent after the delay. */
  filter(keys: ListKeys, delayMs?: number) {
    return this.ask({ ...this.options, ...forServer(keys) }, delayMs);
  }

  /** Puts the keys in place of the query. */
  filterForce(keys: ListKeys, delayMs?: number) {
    return this.ask({ ...forServer(keys), limit: this.options.limit }, delayMs);
  }

  /** Adds the next page; a call while it is on its way joins the one before. */
  async loadMore(): Promise<boolean> {
    if (this.running) {
      const isNextPage = this.running === this.nextPage;
      const isRead = await this.running;
      // The list was loaded anew meanwhile and may have more pages.
      return isRead || isNextPage ? isRead : this.loadMore();
    }
    if (!this.hasMore) return false;
    const reading = this.start(
      async () => {
        const query = { ...this.options, skip: this.objects.length + this.drift };
        const known = new Set([...this.objects, ...(this.next ? [this.next] : [])].map(this.keyOf));
        const pages = await readNextPage<Row, Extra>(this.url, query, (row) =>
          known.has(this.keyOf(row)),
        );
        return () => this.append(pages);
      },
      (failure) => {
        logFailure(failure);
        this.show({ more: 'failed' });
      },
    );
    this.nextPage = reading;
    const announce = () => {
      if (this.running === reading) this.show({ more: 'loading' });
    };
    if (this.current.more) announce();
    else setTimeout(announce, LOADING_SHOWS_AFTER_MS);
    return reading;
  }

  /** Resolves when no load runs any more. */
  private async rest() {
    while (this.running) await this.running;
  }

  private async ask(query: ListKeys & { limit: number }, delayMs?: number) {
    this.options = { ...query, skip: 0 };
    const asked = Object.entries(this.options);
    this.show({ isFiltering: true });
    const isRead = await this.readTop({ delayMs });
    return isRead && asked.every(([name, value]) => this.current.query[name] === value);
  }

  private readTop({ least = 0, delayMs = 0, tell = handleError } = {}) {
    return this.start(
      async (isLatest) => {
        if (delayMs) await later(delayMs);
        const further = this.current.data ? undefined : await this.startWith?.();
        if (!isLatest()) return () => undefined;
        this.options = { ...this.options, ...further, skip: 0 };
        const { options } = this;
        this.loads += 1;
        const version = this.loads;
        const pages = await readFromTop<Row, Extra>(this.url, options, least);
        return () => this.replace(pages, { query: options, version }, least > 0);
      },
      (failure) => {
        const { data, query } = this.current;
        if (data) {
          this.options = query as ListQuery;
          tell(failure);
        } else logFailure(failure);
        this.show({ failure: data ? undefined : failure, isFiltering: false });
      },
    );
  }

  /** Runs a load in place of the one under way. `read` resolves with what shows its rows. */
  private start(
    read: (isLatest: () => boolean) => Promise<() => void>,
    fail: (failure: unknown) => void,
  ): Promise<boolean> {
    this.isLoading = true;
    const isLatest = () => this.running === own;
    const run = async () => {
      // Let `running` be set first, which tells the load before that it was replaced.
      await undefined;
      const end = await read(isLatest).then(
        (show) => ({ show, isRead: true }),
        (failure: unknown) => ({ show: () => fail(failure), isRead: false }),
      );
      if (!isLatest()) return this.running ?? true;
      this.running = undefined;
      end.show();
      this.isLoading = false;
      return end.isRead;
    };
    const own: Promise<boolean> = run();
    this.running = own;
    return own;
  }

  /** Shows the rows that were read. After a refresh, further ones stay below them. */
  private replace(
    pages: Page<Row, Extra>[],
    state: Partial<ListState<Row, Extra>>,
    keepsPlace: boolean,
  ) {
    const rows = newRows(
      pages.flatMap((page) => page.rows),
      [],
      this.keyOf,
    );
    const next = pages.at(-1)?.next;
    const below = keepsPlace && next ? rowsBelow(this.objects, rows, this.keyOf) : [];
    if (below.length === 0) this.end(next);
    this.drift = 0;
    this.take(pages, [...rows, ...below], {
      ...state,
      keepsPlace,
      failure: undefined,
      isFiltering: false,
    });
  }

  private append(pages: Page<Row, Extra>[]) {
    const fresh = newRows(
      pages.flatMap((page) => page.rows),
      this.objects,
      this.keyOf,
    );
    const objects = this.reverse
      ? [...fresh.reverse(), ...this.objects]
      : [...this.objects, ...fresh];
    const last = pages.at(-1);
    if (last) this.drift = last.skip + last.rows.length - objects.length;
    this.end(last?.next);
    this.take(pages, objects);
  }

  private end(next?: Row) {
    this.next = next;
    this.hasMore = next !== undefined;
  }

  private take(pages: Page<Row, Extra>[], objects: Row[], state?: Partial<ListState<Row, Extra>>) {
    const facts = Object.assign({}, ...pages.map((page) => page.facts)) as Partial<Extra>;
    const read = { total: 0, ...this.current.data, ...facts, objects } as ListData<Row, Extra>;
    this.show({ ...state, data: this.withLateChanges(read), more: undefined });
  }
}

const logFailure = logged('Read a list');
