import { ApiError } from '../http/apiError';
import { HttpClient } from '../http/httpClient';
import type { KeyOf } from './rowChanges';

/** The reply of a list path: a record with the rows and their number, or just the rows. */
export type PagedReply<Row, Extra = unknown> = ({ objects: Row[]; total: number } & Extra) | Row[];

export type ListKeys = Record<string, unknown>;
export type ListQuery = ListKeys & { skip: number; limit: number };

/** The most rows that the server is known to send at once. */
const MOST_AT_ONCE = 300;

/** Rows of a list that follow one another. */
export interface Page<Row, Extra> {
  rows: Row[];
  /** The row after these, which was sent with them. It comes again as the first of the next page. */
  next?: Row;
  hasMore: boolean;
  /** Further fields of the reply. */
  facts: { total?: number } & Partial<Extra>;
}

export async function readPage<Row, Extra>(
  url: string,
  query: ListQuery,
): Promise<Page<Row, Extra>> {
  const reply = await HttpClient.get<PagedReply<Row, Extra>>(url, query);
  const { objects, ...facts } = Array.isArray(reply) ? { objects: reply } : reply;
  if (!Array.isArray(objects)) throw new ApiError('unanswered');
  const { skip, limit } = query;
  const { total = 0 } = facts as { total?: number };
  const isFull = objects.length === limit;
  return {
    rows: isFull ? objects.slice(0, -1) : objects,
    next: isFull ? objects.at(-1) : undefined,
    // The server may send fewer rows than it is asked for.
    hasMore: isFull || (objects.length > 0 && total > skip + objects.length),
    facts: facts as Page<Row, Extra>['facts'],
  };
}

/** The rows, and after them whatever else the page has. */
function appended<Row, Extra>(rows: Row[], page: Page<Row, Extra>, keyOf: KeyOf<Row>) {
  const all = new Map([...rows, ...page.rows].map((row) => [keyOf(row), row]));
  return { ...page, rows: [...all.values()] };
}

/** The rows with the page after them; nothing if rows have moved, so that some would be missing. */
export function joined<Row, Extra>(
  { rows, next, total = 0 }: { rows: Row[]; next?: Row; total?: number },
  page: Page<Row, Extra>,
  keyOf: KeyOf<Row>,
): Page<Row, Extra> | undefined {
  const isNextThere = !next || page.rows.some((row) => keyOf(row) === keyOf(next));
  const longer = appended(rows, page, keyOf);
  // New rows at the top push known ones into this page. Known ones without new rows mean that the
  // order has changed, so that other rows would be missing.
  const hasOldOnes = longer.rows.length < rows.length + page.rows.length;
  const { total: latest } = page.facts;
  const hasGrown = latest !== undefined && latest > total;
  return isNextThere && (hasGrown || !hasOldOnes) ? longer : undefined;
}

/**
 * The rows as they were read again. If they come in another order, as rows with equal sort values
 * may, those held keep their places, and the others follow.
 */
export function renewed<Row, Extra>(held: Row[], page: Page<Row, Extra>, keyOf: KeyOf<Row>) {
  const places = new Map(page.rows.map((row, place) => [keyOf(row), place]));
  const now = held.flatMap((row) => places.get(keyOf(row)) ?? []);
  const isSteady = now.every((place, index) => place > (now[index - 1] ?? -1));
  return isSteady ? page : appended(held, page, keyOf);
}

/** Reads the first `count` rows, or as many as there are, in several requests if necessary. */
export async function readFirst<Row, Extra>(
  url: string,
  query: ListQuery,
  count: number,
  keyOf: KeyOf<Row>,
) {
  const read = (skip: number) =>
    readPage<Row, Extra>(url, { ...query, skip, limit: Math.min(count - skip, MOST_AT_ONCE) });
  let first = await read(0);
  for (let end = first.rows.length; first.hasMore && end < count - 1;) {
    const page = await read(end);
    end += page.rows.length;
    first = appended(first.rows.concat(first.next ?? []), page, keyOf);
  }
  return first;
}
