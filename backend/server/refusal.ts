import type { z } from 'zod';

export interface ErrorBody {
  code?: string;
  /** Some forms look here for their faulty fields. */
  message?: string | Record<string, unknown>;
  error_map?: Record<string, unknown>;
  extra_data?: Record<string, unknown>;
}

/** Thrown by a route, answered by the frame. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: ErrorBody,
  ) {
    super(body.code ?? 'Refused');
  }
}

export function refuse(code: string, message: string, extra_data?: ErrorBody['extra_data']): never {
  throw new Refusal(400, { code, message, ...(extra_data && { extra_data }) });
}

/** A refusal that belongs to one field of a form. */
export function refuseField(field: string, message: string): never {
  throw new Refusal(400, { error_map: { [field]: [{ message }] } });
}

/** A refusal of the whole request, in the form that the billing screens read. */
export function refuseAll(code: string, message: string): never {
  throw new Refusal(400, { error_map: { code, message } });
}

export function notFound(what: string): never {
  throw new Refusal(404, { code: 'not_found', message: `${what} was not found.` });
}

/** A client answers this status with a token refresh, so it means nothing else here. */
export function notSignedIn(message = 'Your session has expired. Please sign in again.'): never {
  throw new Refusal(403, { code: 'not_authenticated', message });
}

/** Checks what a client sent and gives it its type; what is wrong is told field by field. */
export function read<T extends z.ZodType>(schema: T, input: unknown): z.output<T> {
  const result = schema.safeParse(input ?? {}, {
    error: (issue) => (issue.input === undefined ? 'This field is required.' : undefined),
  });
  if (result.success) return result.data;
  const error_map: Record<string, { message: string }[]> = {};
  for (const { path, message } of result.error.issues) {
    (error_map[path.join('.') || 'body'] ??= []).push({ message });
  }
  throw new Refusal(400, { error_map });
}
