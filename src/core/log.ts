import { reportFault } from '@/platform/measuring/monitoring';
import { ApiError } from './http/apiError';

// `instanceof` misses errors that were made in another realm.
const isError = (details: unknown): details is Error =>
  details instanceof Error || Object.prototype.toString.call(details) === '[object Error]';

/** Errors of the phone's services and SDKs carry a code. Those of our own program do not. */
export const isFault = (details: unknown): details is Error =>
  isError(details) && !(details instanceof ApiError) && !('code' in details);

/**
 * Logs what went wrong. Only faults of the program go to monitoring. The details may hold what
 * somebody typed, so they are printed in development alone.
 */
export function log(what: string, details: unknown = '') {
  if (isFault(details)) reportFault(what, details);
  // eslint-disable-next-line no-console
  console.log(what, __DEV__ ? details : '');
}

/** A handler that logs a failure: `save().catch(logged('Save'))`. */
export const logged = (what: string) => (failure: unknown) => log(what, failure);
