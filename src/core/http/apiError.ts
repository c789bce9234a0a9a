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

/** The session of the last user of this phone is still open on the server. */
export const sessionLeftOpen: ApiError = {
  message: 'The last user could not be signed out on our server yet. Please try again in a moment',
};

/** A change was refused to a suspended account, and the user has been told. */
export const suspendedAccount: ApiError = { code: 'ACCOUNT_SUSPENDED' };

/** The server asks for a session, and the phone has no token to renew one. */
export const unauthorized = 'Unauthorized';

// A failed call is one of three things: the server refused it, the session is over, or no answer
// came. Only a refusal says something about the record that was asked for.
const refusals = new WeakSet<object>();
const sessionEnds = new WeakSet<object>();

/** Marks an error body as the server's refusal of the call. */
export function markRefusal(body: object) {
  refusals.add(body);
  return body;
}

/** Marks an error body that says that the session is over. */
export function markSessionEnd(body: object) {
  sessionEnds.add(body);
  return body;
}

/** The user has signed out since the call was made, so its answer is dropped. */
export const formerSession: ApiError = markSessionEnd({ code: 'FORMER_SESSION' });

const isRecord = (failure: unknown) => typeof failure === 'object' && failure !== null;

/** Whether the server refused what was asked. */
export const isRefusal = (failure: unknown) => isRecord(failure) && refusals.has(failure);

/** Whether the call failed only because its user has to sign in again. */
export const isSessionOver = (failure: unknown) =>
  failure === unauthorized || (isRecord(failure) && sessionEnds.has(failure));

/** Whether no answer came, so that the same call may succeed a moment later. */
export const isUnanswered = (failure: unknown) =>
  !isRefusal(failure) && !isSessionOver(failure) && failure !== suspendedAccount;

/** The fields of any caught failure; none when it is not an error record. */
export function asApiError(failure: unknown): ApiError {
  if (typeof failure !== 'object' || failure === null || isProgramError(failure)) return {};
  return failure;
}

// `instanceof` misses errors that were made in another realm.
export const isProgramError = (failure: unknown) =>
  failure instanceof Error || Object.prototype.toString.call(failure) === '[object Error]';
