import dayjs from 'dayjs';
import { remoteConfigDefaults } from '../../settings/remoteConfigDefaults';

/** The values that a new order starts from. */
export const DefaultDraft = {
  /** Counted from the moment at which it is read, because the app may stay open for days. */
  get deadline() {
    return dayjs().add(3, 'day').hour(17).minute(0).millisecond(0).toDate();
  },
  ...remoteConfigDefaults.default_short_form,
};
