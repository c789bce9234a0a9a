import { ApiError } from '../http/apiError';
import { HttpClient } from '../http/httpClient';

/** The reply of a list path: a record with the rows and their number, or just the rows. */
export type PagedReply<Row, Extra = unknown> = ({ objects: Row[]; total: number } & Extra) | Row[];

export type ListKeys = Record<string, unknown>;
export type ListQuery = ListKeys & { skip: number; limit: number };

export interface Page<Row, Extra> {
  skip: number;
  rows: Row[];
  /** The row after these, when there are more. It comes again as the first of the next page. */
  next?: Row;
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
  const isFull = objects.length === limit;
  return {
    skip,
    rows: isFull ? objects.slice(0, -1) : objects,
    next: isFull ? objects.at(-1) : undefined,
    facts: facts as Page<Row, Extra>['facts'],
  };
}

/** Reads from the first page on until there are at least so many rows. */
export async function readFromTop<Row, Extra>(url: string, query: ListQuery, least: number) {
  const pages: Page<Row, Extra>[] = [];
  let count = 0;
  do {
    const page = await readPage<Row, Extra>(url, { ...query, skip: query.skip + count });
    pages.push(page);
    count += page.rows.length;
  } while (pages.at(-1)?.next && count < least);
  return pages;
}

/** The most pages that `readNextPage` goes back. */
const MOST_STEPS_BACK = 10;

/**
 * Reads the next page. When rows above it have been removed on the server, it would begin too late
 * and skip some: then the pages before it are read too, back to a row that is known.
 */
export async function readNextPage<Row, Extra>(
  url: string,
  query: ListQuery,
  isKnown: (row: Row) => boolean,
) {
  const pages = [await readPage<Row, Extra>(url, query)];
  const joins = ({ skip, rows, next }: Page<Row, Extra>) =>
    skip === 0 || rows.some(isKnown) || (next !== undefined && isKnown(next));
  while (pages[0] && !joins(pages[0]) && pages.length <= MOST_STEPS_BACK) {
    const skip = Math.max(0, pages[0].skip - query.limit + 1);
    pages.unshift(await readPage<Row, Extra>(url, { ...query, skip }));
  }
  return pages;
}
