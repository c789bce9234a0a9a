import dayjs from 'dayjs';
import { remoteConfigDefaults } from '../../settings/remoteConfigDefaults';

export const inThreeDays = () => dayjs().add(3, 'day').hour(17).minute(0).millisecond(0).toDate();

/** The values that a new order starts from; computed once for each run of the app. */
export const DefaultDraft = {
  deadline: inThreeDays(),
  ...remoteConfigDefaults.default_short_form,
};
