import { reportFault } from '@/platform/measuring/monitoring';
import { ApiError } from './http/apiError';

// `instanceof` misses errors that were made in another realm.
const isError = (details: unknown): details is Error =>
  details instanceof Error || Object.prototype.toString.call(details) === '[object Error]';

/** How SDKs say, in a code or a text, that the user has canceled or that there is no network. */
const EVERYDAY =
  /cancel|offline|network|connect|resolve host|hostname|timed? ?out|SERVICE_NOT_AVAILABLE|remoteConfig\/(failure|throttled)/i;

const isEveryday = (error: Error) =>
  'code' in error && EVERYDAY.test(`${String(error.code)} ${error.message}`);

export const isFault = (details: unknown): details is Error =>
  isError(details) && !(details instanceof ApiError) && !isEveryday(details);

/**
 * Logs what went wrong. Only faults of the program and of its SDKs go to monitoring. The details may
 * hold what somebody typed, so they are printed in development alone.
 */
export function log(what: string, details: unknown = '') {
  if (isFault(details)) reportFault(what, details);
  // eslint-disable-next-line no-console
  console.log(what, __DEV__ ? details : '');
}

/** A handler that logs a failure: `save().catch(logged('Save'))`. */
export const logged = (what: string) => (failure: unknown) => log(what, failure);
