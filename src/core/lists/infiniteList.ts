import { handleError } from '../failures/errorHandler';
import { later } from '../later';
import { logged } from '../log';
import { type ListState, LiveRows } from './liveRows';
import type { ListKeys, ListQuery, Page } from './pages';
import { joined, readFirst, readPage, renewed } from './pages';

export type { ListKeys, PagedReply } from './pages';
export type { ListData } from './rowChanges';
export type { ListState } from './liveRows';

const PAGE_SIZE = 20;
/** The rows in sight count as gone once this many more rows than before were read without them. */
const MOST_ABOVE = 100;

/** Keys that the sort and filter sheets add for their own use. They are not sent to the server. */
const SHEET_KEYS = ['isSort', 'isFilter', 'title', 'saveDefault'];

const forServer = (keys: ListKeys) =>
  Object.fromEntries(Object.entries(keys).filter(([name]) => !SHEET_KEYS.includes(name)));

interface ListOptions<Row> {
  /** Identifies a row; by default its `id`. */
  keyOf?: (row: Row) => unknown;
}

/**
 * The first rows of a server list, which grow page by page and are read again as a whole. Each call
 * resolves with whether the rows were read. None rejects: the list itself shows what went wrong.
 */
export class InfiniteList<Row extends object, Extra = unknown> extends LiveRows<Row, Extra> {
  /** The query of the load under way, or else of the last one that was answered. */
  options: ListQuery;
  /** How many loads from the top have been sent. */
  loads = 0;
  /** Called before the first rows are read; returns further keys for the query. */
  startWith?: () => Promise<ListKeys | undefined>;

  /** The latest load, while it runs; the reply of an older one is dropped. */
  private running?: Promise<boolean>;
  private nextPage?: Promise<boolean>;
  private waiting?: Promise<boolean>;
  /** The row that begins the next page. */
  private next?: Row;
  /** The index of the first row in sight. */
  private place = 0;

  constructor(
    readonly url: string,
    options: ListKeys = {},
    { keyOf = (row) => Reflect.get(row, 'id') }: ListOptions<Row> = {},
  ) {
    const query = { skip: 0, limit: PAGE_SIZE, ...options };
    super(keyOf, { query, isFiltering: false, version: 0, keepsPlace: false });
    this.options = query;
  }

  /** Whether the server has rows after these. */
  get hasMore() {
    return this.current.more !== undefined;
  }

  /** Whether the first row is out of sight, so that the rows in sight stay in place. */
  get isScrolled() {
    return this.place > 0;
  }

  /** Called with the index of the first row in sight. */
  scrolledTo(index: number) {
    this.place = index;
  }

  /** Reads the first page again. */
  load() {
    return this.readTop();
  }

  /**
   * Reads as many rows again as there are, so that a user who has scrolled down keeps their place.
   * It waits for a load that the user has asked for. A failure is only logged.
   */
  refresh() {
    const start = () => {
      this.waiting = undefined;
      return this.readTop({ held: this.objects.length, tell: logFailure });
    };
    if (!this.running) return start();
    this.waiting ??= this.rest().then(start);
    return this.waiting;
  }

  /** Adds the keys to the query and removes those without a value. Sends it after the delay. */
  filter(keys: ListKeys, delayMs?: number) {
    return this.ask({ ...this.options, ...forServer(keys) }, delayMs);
  }

  /** Replaces the query with these keys. */
  filterForce(keys: ListKeys, delayMs?: number) {
    return this.ask({ ...forServer(keys), limit: this.options.limit }, delayMs);
  }

  /**
   * Adds the next page. Calls while it is on its way share one request, and any other load is
   * waited for first.
   */
  async loadMore(): Promise<boolean> {
    if (!this.hasMore) return false;
    if (this.running) {
      if (this.running === this.nextPage) return this.running;
      await this.running;
      return this.loadMore();
    }
    if (this.current.more === 'failed') this.show({ more: 'coming' });
    const { objects: rows, next, options } = this;
    const total = this.current.data?.total;
    const reading = this.start(
      async () => {
        const page = await readPage<Row, Extra>(this.url, { ...options, skip: rows.length });
        const longer = joined({ rows, next, total }, page, this.keyOf);
        if (longer) return () => this.take(longer);
        // Rows have moved meanwhile: all are read again, and a page more.
        return this.readRows(rows.length + options.limit, true, rows);
      },
      (failure) => {
        logFailure(failure);
        this.endLoad({ more: 'failed' });
      },
    );
    this.nextPage = reading;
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

  private readTop({ held = 0, delayMs = 0, tell = handleError } = {}) {
    return this.start(
      async (isLatest) => {
        if (delayMs) await later(delayMs);
        const further = this.current.data ? undefined : await this.startWith?.();
        if (!isLatest()) return () => undefined;
        this.options = { ...this.options, ...further, skip: 0 };
        const { limit } = this.options;
        // One extra row shows whether the list goes on. A complete list may have grown by a page.
        const count = held + (this.hasMore ? 1 : limit);
        return this.readRows(Math.max(count, limit), held > 0 || !this.current.data);
      },
      (failure) => {
        const { data, query } = this.current;
        if (data) {
          this.options = query as ListQuery;
          tell(failure);
        } else logFailure(failure);
        // This load may have replaced one of the next page, which the user can then ask for again.
        const more = this.hasMore ? 'failed' : undefined;
        this.endLoad({ failure: data ? undefined : failure, isFiltering: false, more });
      },
    );
  }

  /**
   * Runs a load in place of the one under way. `read` resolves with a function that then shows the
   * rows on the screen.
   */
  private start(
    read: (isLatest: () => boolean) => Promise<() => void>,
    fail: (failure: unknown) => void,
  ): Promise<boolean> {
    this.beginLoad();
    const isLatest = () => this.running === own;
    const run = async () => {
      // `running` has to be set first, because `isLatest` compares it with this load.
      await undefined;
      const end = await read(isLatest).then(
        (show) => ({ show, isRead: true }),
        (failure: unknown) => ({ show: () => fail(failure), isRead: false }),
      );
      if (!isLatest()) return this.running ?? true;
      this.running = undefined;
      end.show();
      return end.isRead;
    };
    const own: Promise<boolean> = run();
    this.running = own;
    return own;
  }

  /**
   * Reads the first `count` rows. Resolves with a function that shows them in place of the present
   * ones; `held` keep their order if the server's is not steady.
   */
  private async readRows(count: number, keepsPlace: boolean, held: Row[] = []) {
    const { options: query } = this;
    this.loads += 1;
    const version = this.loads;
    const read = (size: number) => readFirst<Row, Extra>(this.url, query, size, this.keyOf);
    let first = await read(count);
    for (let size = 2 * count; keepsPlace && this.endsAboveReader(first); size *= 2)
      first = await read(size);
    const shown = renewed(held, first, this.keyOf);
    return () =>
      this.take(shown, { query, version, keepsPlace, failure: undefined, isFiltering: false });
  }

  /** Whether most rows from the first in sight on are missing, because many new ones are on top. */
  private endsAboveReader({ rows, hasMore }: Page<Row, Extra>) {
    const isFar = rows.length > this.objects.length + MOST_ABOVE;
    if (!hasMore || !this.isScrolled || isFar) return false;
    const wanted = new Set(this.objects.slice(this.place).map(this.keyOf));
    return rows.filter((row) => wanted.has(this.keyOf(row))).length < wanted.size / 2;
  }

  private take(
    { rows, next, hasMore, facts }: Page<Row, Extra>,
    state?: Partial<ListState<Row, Extra>>,
  ) {
    this.next = next;
    this.endLoad({ ...state, more: hasMore ? 'coming' : undefined }, { ...facts, objects: rows });
  }
}

const logFailure = logged('Read a list');
