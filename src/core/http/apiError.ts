interface ErrorEntry {
  message?: string;
  code?: string;
}

/** What a failed call rejects with: the server's error body, or a message of the app's own. */
export interface ApiError extends ErrorEntry {
  /** One general error, or the errors of each field. */
  error_map?: ErrorEntry | Record<string, ErrorEntry | ErrorEntry[]>;
  description?: string;
  status?: string | number;
  error?: string;
  /** Details of a refusal, such as `reason_code`. */
  extra_data?: Record<string, unknown>;
}

export const timeoutError: ApiError = {
  message: 'Timeout error. Check your internet connection',
};

export const connectionError: ApiError = {
  message: 'Connection error. Check your internet connection',
};

/** The server did not manage to end the session of whoever used the phone before. */
export const sessionLeftOpen: ApiError = {
  message: 'The last user could not be signed out on our server yet. Please try again in a moment',
};

/** The call was refused and there is no session that could be renewed. */
export const unauthorized = 'Unauthorized';

/** A change was refused to a suspended account, and the user has been told. */
export const suspendedAccount: ApiError = { code: 'ACCOUNT_SUSPENDED' };

/** The session in which the call was made is over: nobody waits for its answer any more. */
export const formerSession: ApiError = { code: 'FORMER_SESSION' };

const refusals = new WeakSet<object>();

/** Remembers that the server turned a call down, as against not having managed to answer it. */
export function refusal(body: object) {
  refusals.add(body);
  return body;
}

/** Whether the server itself said no; time-outs, lost connections and its own faults may pass. */
export function isRefusal(failure: unknown) {
  const isRecord = typeof failure === 'object' && failure !== null;
  return failure === unauthorized || (isRecord && refusals.has(failure));
}

/** The fields of any caught failure; none when it is not an error record. */
export function asApiError(failure: unknown): ApiError {
  if (typeof failure !== 'object' || failure === null || isProgramError(failure)) return {};
  return failure;
}

// `instanceof` misses errors that were made in another realm.
export const isProgramError = (failure: unknown) =>
  failure instanceof Error || Object.prototype.toString.call(failure) === '[object Error]';
