import type { RestReply } from './sendRequest';

interface ErrorEntry {
  message?: string;
  code?: string;
}

/** The server's error record, of which any field may be missing. */
export interface ErrorRecord extends ErrorEntry {
  /** One general error, or the errors of each field. */
  error_map?: ErrorEntry | Record<string, ErrorEntry | ErrorEntry[]>;
  description?: string;
  status?: string | number;
  error?: string;
  /** Details of a refusal, such as `reason_code`. */
  extra_data?: Record<string, unknown>;
}

/**
 * Turns a failed reply into the server's error record. Some endpoints send a text or a `detail` in
 * place of the record, and the errors of fields under `message` or at the top level.
 */
export function errorRecordOf({ body, status, isRefused }: RestReply): ErrorRecord {
  // Any other text is a web page, for instance of a firewall.
  if (typeof body === 'string') return isRefused ? { message: body } : {};
  const record: Record<string, unknown> = Array.isArray(body) ? { body } : { ...(body as object) };
  const { message, detail, ...others } = record;
  if (typeof message === 'object' && message) return { ...others, error_map: message };
  // After a server error, `detail` may be a stack trace, which is not meant for users.
  if (status >= 500 || message || others.description || others.error_map) return record;
  if (typeof detail === 'string') return { ...others, message: detail };
  const lists = Object.entries(record).filter(([, texts]) => Array.isArray(texts));
  return lists.length > 0 ? { ...others, error_map: Object.fromEntries(lists) } : others;
}

/**
 * - `refused`: the server said no. Only this kind says something about the record.
 * - `sessionOver`: the user has to sign in again, and is asked to.
 * - `unanswered`: no usable reply arrived, so it is unknown what the server did. Only this kind is
 *   tried again.
 * - `suspended`: the account is suspended, and the user has been told.
 */
type Kind = 'refused' | 'sessionOver' | 'unanswered' | 'suspended';

/** What a failed call rejects with. Anything else that is thrown is a fault of the program. */
export class ApiError extends Error implements ErrorRecord {
  code?: string;
  error_map?: ErrorRecord['error_map'];
  description?: string;
  status?: string | number;
  error?: string;
  extra_data?: Record<string, unknown>;
  readonly kind: Kind;

  constructor(kind: Kind, fields: ErrorRecord = {}) {
    super();
    Object.assign(this, fields);
    this.kind = kind;
  }
}

const isOfKind = (failure: unknown, kind: Kind): failure is ApiError =>
  failure instanceof ApiError && failure.kind === kind;

/** Whether the server refused the request; with a `code`, only if it did so for that reason. */
export const isRefusal = (failure: unknown, code?: string): failure is ApiError =>
  isOfKind(failure, 'refused') && (code === undefined || failure.code === code);

/** Whether the call failed only because its user has to sign in again. */
export const isSessionOver = (failure: unknown) => isOfKind(failure, 'sessionOver');

/** Whether the account is suspended, of which the user has been told. */
export const isSuspension = (failure: unknown) => isOfKind(failure, 'suspended');

/** Whether no usable reply arrived, so that the same request may succeed a moment later. */
export const isUnanswered = (failure: unknown) => isOfKind(failure, 'unanswered');

export const timeoutError = new ApiError('unanswered', {
  message: 'Timeout error. Check your internet connection',
});

export const connectionError = new ApiError('unanswered', {
  message: 'Connection error. Check your internet connection',
});
