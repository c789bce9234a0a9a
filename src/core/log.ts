import { reportFault } from '@/platform/measuring/monitoring';
import { isProgramError } from './http/apiError';

/** Errors of the phone's services and SDKs carry a code. Those of our own program do not. */
const isFault = (details: unknown): details is Error =>
  isProgramError(details) && !('code' in (details as Error));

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
