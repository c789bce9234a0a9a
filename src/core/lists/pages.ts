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

/** The rows with the page after them; nothing if rows have moved, so that the two do not join. */
export function joined<Row, Extra>(
  { rows, next }: Pick<Page<Row, Extra>, 'rows' | 'next'>,
  page: Page<Row, Extra>,
  keyOf: KeyOf<Row>,
): Page<Row, Extra> | undefined {
  const start = next ? page.rows.findIndex((row) => keyOf(row) === keyOf(next)) : 0;
  const further = page.rows.slice(start);
  const known = new Set(rows.map(keyOf));
  if (start < 0 || further.some((row) => known.has(keyOf(row)))) return undefined;
  return { ...page, rows: [...rows, ...further] };
}

/** The rows in their places, and after them whatever else the page holds. */
export function appended<Row, Extra>(
  { rows, next }: Pick<Page<Row, Extra>, 'rows' | 'next'>,
  page: Page<Row, Extra>,
  keyOf: KeyOf<Row>,
): Page<Row, Extra> {
  const all = [...rows, ...(next ? [next] : []), ...page.rows];
  return { ...page, rows: [...new Map(all.map((row) => [keyOf(row), row])).values()] };
}

/**
 * Reads so many rows from the first one on, as far as there are any. Rows with equal sort values may
 * come in another order each time, so that the pages never join.
 */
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
    first = joined(first, page, keyOf) ?? appended(first, page, keyOf);
  }
  return first;
}
