import { Constants } from '../constants';
import { translate } from '../texts';

/** When somebody was last online, in words; "Recently" when the date is unknown. */
export const lastSeen = (date: string | null | undefined) =>
  `${translate('WRITERS.LAST_SEEN')}: ${Constants.calculateStatusLastSeen(date ?? new Date()) ?? ''}`;
