import { reportFault } from '@/platform/measuring/monitoring';
import { isProgramError } from './http/apiError';

/** Phones and outside services give a code to what they refuse; our own faults have none. */
const isFault = (details: unknown): details is Error =>
  isProgramError(details) && !('code' in (details as Error));

/**
 * Notes what nobody is told, or less than there is to know. Monitoring hears only of faults of the
 * program. The details may hold what somebody typed: they show on a developer's screen alone.
 */
export function log(what: string, details: unknown = '') {
  if (isFault(details)) reportFault(what, details);
  // eslint-disable-next-line no-console
  console.log(what, __DEV__ ? details : '');
}

/** Takes the failure of something that nobody waits for. */
export const logged = (what: string) => (failure: unknown) => log(what, failure);
