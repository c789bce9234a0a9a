import { Constants } from '../constants';
import { translate } from '../texts';

/** When somebody was last online, in words; recently when nobody knows. */
export const lastSeen = (date: string | null | undefined) =>
  `${translate('WRITERS.LAST_SEEN')}: ${Constants.calculateStatusLastSeen(date ?? new Date()) ?? ''}`;
