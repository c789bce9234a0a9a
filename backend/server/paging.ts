import { z } from 'zod';
import { validate } from './refusal';

const range = z.object({
  skip: z.coerce.number().int().min(0).default(0),
  limit: z.coerce.number().int().min(1).max(500).default(20),
});

/** The page of a list that the query asks for. */
export function page<Row>(rows: Row[], query: unknown): { objects: Row[]; total: number } {
  const { skip, limit } = validate(range, query);
  return { objects: rows.slice(skip, skip + limit), total: rows.length };
}
