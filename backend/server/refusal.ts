import type { z } from 'zod';

interface ErrorBody {
  code?: string;
  /** Some forms look here for their faulty fields. */
  message?: string | Record<string, unknown>;
  error_map?: Record<string, unknown>;
  extra_data?: Record<string, unknown>;
}

/** Routes throw it; the server turns it into the reply. */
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

/** The client renews its token after this status, so nothing else is refused with it. */
export function notSignedIn(message = 'Your session has expired. Please sign in again.'): never {
  throw new Refusal(403, { code: 'not_authenticated', message });
}

/** Checks and types what a client sent. A refusal names each wrong field. */
export function validate<T extends z.ZodType>(schema: T, input: unknown): z.output<T> {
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
