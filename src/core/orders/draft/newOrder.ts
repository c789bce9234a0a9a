import { remoteValue } from '../../settings/remoteValue';
import { isTooSoon } from '../deadlines';
import { DefaultDraft, inThreeDays } from './DefaultDraft';
import type { OrderFormParams } from './orderFormParams';

/** The default draft with the remote values laid over it. */
export function draftDefaults(): OrderFormParams['draftDefault'] {
  // An app may stay open for days.
  const deadline = isTooSoon(DefaultDraft.deadline) ? inThreeDays() : DefaultDraft.deadline;
  return { ...DefaultDraft, deadline, ...remoteValue('default_short_form') };
}

/** What every entry into the order form hands over. */
export function orderFormDefaults() {
  return { bannerInfo: remoteValue('banner_info'), draftDefault: draftDefaults() };
}
