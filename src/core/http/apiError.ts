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

/** Where the server mostly says what is wrong. */
const USUAL = ['error_map', 'message', 'description', 'code', 'status', 'error'];

/**
 * The server's error record. Some endpoints put the errors of fields under `message`. Others use none
 * of the usual fields: they give a `detail`, or lists of texts for the fields or the whole request.
 */
export function errorRecordOf(body: unknown, status: number): ErrorRecord {
  if (typeof body !== 'object' || !body) return {};
  const record: Record<string, unknown> = Array.isArray(body) ? { body } : { ...body };
  const { message, detail, ...others } = record;
  if (typeof message === 'object' && message) return { ...others, error_map: message };
  // What a broken server tells besides is not meant for people.
  if (status >= 500 || USUAL.some((field) => record[field])) return record;
  if (typeof detail === 'string') return { message: detail };
  const lists = Object.entries(record).filter(([, texts]) => Array.isArray(texts));
  return lists.length > 0 ? { error_map: Object.fromEntries(lists) } : {};
}

/**
 * - `refused`: the server answered with a no. Only this says something about the record.
 * - `sessionOver`: the user has to sign in again, and is asked to.
 * - `unanswered`: nobody knows what the server did. Only this is tried again.
 * - `suspended`: the account may not do this, and the user has been told.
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

/** Whether the server refused what was asked, for the reason that the code names if one is given. */
export const isRefusal = (failure: unknown, code?: string): failure is ApiError =>
  isOfKind(failure, 'refused') && (code === undefined || failure.code === code);

/** Whether the call failed only because its user has to sign in again. */
export const isSessionOver = (failure: unknown) => isOfKind(failure, 'sessionOver');

/** Whether the account is suspended, of which the user has been told. */
export const isSuspension = (failure: unknown) => isOfKind(failure, 'suspended');

/** Whether no answer came, so that the same call may succeed a moment later. */
export const isUnanswered = (failure: unknown) => isOfKind(failure, 'unanswered');

export const timeoutError = new ApiError('unanswered', {
  message: 'Timeout error. Check your internet connection',
});

export const connectionError = new ApiError('unanswered', {
  message: 'Connection error. Check your internet connection',
});
