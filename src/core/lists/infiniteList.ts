import { suspendedAccount } from '../http/apiError';
import { HttpClient } from '../http/httpClient';

const PAGE_SIZE = 20;
/** Rows; who has scrolled further starts anew. */
const MOST_READ_AGAIN = 200;

/** What a list path answers: a record with its rows and their number, or the bare rows. */
export type PagedReply<Row, Extra = unknown> = ({ objects: Row[]; total: number } & Extra) | Row[];

type Page<Row, Extra> = { objects: Row[]; total?: number } & Partial<Extra>;

/** All rows loaded so far, with the further fields of the last reply. */
export type ListData<Row, Extra = unknown> = { objects: Row[]; total: number } & Partial<Extra>;

export type ListKeys = Record<string, unknown>;

/** What the sort and filter sheets add for their own use. */
const SHEET_KEYS = ['isSort', 'isFilter', 'title', 'saveDefault'];

const forServer = (keys: ListKeys) =>
  Object.fromEntries(Object.entries(keys).filter(([name]) => !SHEET_KEYS.includes(name)));

/** What happens to one row: it stays, another one takes its place, or it goes. */
type RowChange<Row> = (row: Row) => Row | undefined;

/** The rows of a server list that is read page by page. */
export class InfiniteList<Row extends object, Extra = unknown> {
  /** The query of the load under way, or else of the last one that was answered. */
  options: ListKeys & { skip: number; limit: number };
  /** The query that the rows answer; a refused one gives way to it. */
  query: typeof this.options;
  data = { objects: [], total: 0 } as unknown as ListData<Row, Extra>;
  hasMore = false;
  /** Some page has arrived. */
  isRead = false;

  /** The latest load, while it runs; the reply of an older one is dropped. */
  private running?: Promise<ListData<Row, Extra>>;
  /** Changes made during a load, whose reply may be older than they are. */
  private late: RowChange<Row>[] = [];
  /** Rows that came twice, because the server's list has grown at its head. */
  private repeated = 0;

  constructor(
    readonly url: string,
    options: ListKeys = {},
    readonly reverse = false,
  ) {
    this.options = { skip: 0, limit: PAGE_SIZE, ...options };
    this.query = this.options;
  }

  get objects() {
    return this.data.objects;
  }

  set objects(objects: Row[]) {
    this.data = { ...this.data, objects };
  }

  get total() {
    return this.data.total;
  }

  set total(total: number) {
    this.data = { ...this.data, total };
  }

  /** Reads the page at the current `skip` in place of the rows held. */
  load() {
    return this.start(false);
  }

  /** Adds the next page; a call during another load joins that one. */
  async loadMore(): Promise<ListData<Row, Extra> | undefined> {
    if (!this.hasMore) return undefined;
    if (this.running) return this.running;
    this.options = { ...this.options, skip: this.objects.length + this.repeated };
    return this.start(true);
  }

  /** Reads what is held again, so that who has scrolled down does not lose his place. */
  refresh() {
    this.options = { ...this.options, skip: 0 };
    return this.start(false, Math.min(this.objects.length, MOST_READ_AGAIN));
  }

  /** Adds the keys to the present ones and starts from the top. */
  filter(keys: ListKeys = {}) {
    this.options = { ...this.options, skip: 0, ...forServer(keys) };
    return this.start(false);
  }

  /** Puts the keys in place of the present ones and starts from the top. */
  filterForce(keys: ListKeys = {}) {
    this.options = { ...forServer(keys), limit: this.options.limit, skip: 0 };
    return this.start(false);
  }

  update(id: unknown, row: Row, key = 'id') {
    this.change((held) => (hasId(held, id, key) ? row : held));
  }

  /** Writes the fields over those of the row; the others keep their values. */
  merge(id: unknown, fields: Partial<Row>, key = 'id') {
    this.change((held) => (hasId(held, id, key) ? withFields(held, fields) : held));
  }

  remove(id: unknown, key = 'id') {
    this.change((held) => (hasId(held, id, key) ? undefined : held));
  }

  push(row: Row) {
    this.objects = [...this.objects, row];
    this.total += 1;
  }

  unshift(row: Row) {
    this.objects = [row, ...this.objects];
    this.total += 1;
  }

  private change(change: RowChange<Row>) {
    if (this.running) this.late.push(change);
    this.data = changed(this.data, change);
  }

  private start(append: boolean, least = 0) {
    this.late = [];
    const isLatest = () => this.running === load;
    const load: Promise<ListData<Row, Extra>> = this.read(append, least, isLatest);
    this.running = load;
    return load;
  }

  private async read(append: boolean, least: number, isLatest: () => boolean) {
    const options = { ...this.options };
    try {
      const pages = await this.pages(options, least);
      if (isLatest()) {
        pages.forEach((page, index) => this.take(page, options.limit, append || index > 0));
        this.query = options;
        this.isRead = true;
      }
    } catch (failure) {
      if (isLatest()) {
        this.options = this.query;
        throw failure;
      }
    } finally {
      if (isLatest()) this.running = undefined;
    }
    // An overtaken load ends with the rows of the one that overtook it, which reports its own failure.
    await this.running?.catch(() => undefined);
    return this.data;
  }

  /** The page of the query, and as many after it as it takes to the least number of rows. */
  private async pages(options: typeof this.options, least: number) {
    const { skip, limit } = options;
    const pages: Page<Row, Extra>[] = [];
    for (let read = 0; ; read += limit - 1) {
      const keys = { ...options, skip: skip + read };
      const page = pageOf(await HttpClient.get<PagedReply<Row, Extra>>(this.url, keys));
      pages.push(page);
      if (page.objects.length < limit || read + limit > least) return pages;
    }
  }

  private take(page: Page<Row, Extra>, limit: number, append: boolean) {
    this.hasMore = page.objects.length === limit;
    // The last row of a full page comes again as the first of the next one.
    const rows = this.hasMore ? page.objects.slice(0, -1) : page.objects;
    if (!append) this.repeated = 0;
    this.data = { ...this.data, ...page, objects: append ? this.joined(rows) : rows };
    for (const change of this.late) this.data = changed(this.data, change);
  }

  private joined(rows: Row[]) {
    const held = new Set(this.objects.map(idOf));
    const added = rows.filter((row) => idOf(row) === undefined || !held.has(idOf(row)));
    this.repeated += rows.length - added.length;
    return this.reverse ? [...added.reverse(), ...this.objects] : [...this.objects, ...added];
  }
}

function pageOf<Row, Extra>(reply: PagedReply<Row, Extra> | undefined): Page<Row, Extra> {
  if (reply === undefined) throw suspendedAccount;
  const page = Array.isArray(reply) ? { objects: reply } : reply;
  if (!Array.isArray(page.objects)) throw {};
  return page as Page<Row, Extra>;
}

const fieldOf = (row: object, key: string) => (row as Record<string, unknown>)[key];
const idOf = (row: object) => fieldOf(row, 'id');
const hasId = (row: object, id: unknown, key: string) => fieldOf(row, key) === id;

/** A row without a change stays the same record, so that nothing is drawn again for it. */
function withFields<Row extends object>(row: Row, fields: Partial<Row>): Row {
  const isNew = Object.entries(fields).some(([name, value]) => fieldOf(row, name) !== value);
  return isNew ? { ...row, ...fields } : row;
}

function changed<Row extends object, Extra>(
  data: ListData<Row, Extra>,
  change: RowChange<Row>,
): ListData<Row, Extra> {
  const objects = data.objects.map(change).filter((row) => row !== undefined);
  if (objects.length < data.objects.length) return { ...data, objects, total: data.total - 1 };
  return objects.some((row, index) => row !== data.objects[index]) ? { ...data, objects } : data;
}
