import { remoteValue } from '../../settings/remoteValue';
import { isTooSoon } from '../deadlines';
import { DefaultDraft, inThreeDays } from './DefaultDraft';
import type { OrderFormParams } from './orderFormParams';

/** The default draft with the remote values laid over it. */
export function draftDefaults(): OrderFormParams['draftDefault'] {
  // The defaults are computed once, and the app may stay open for days.
  const deadline = isTooSoon(DefaultDraft.deadline) ? inThreeDays() : DefaultDraft.deadline;
  return { ...DefaultDraft, deadline, ...remoteValue('default_short_form') };
}

/** The parameters that every caller gives to the order form. */
export function orderFormDefaults() {
  return { bannerInfo: remoteValue('banner_info'), draftDefault: draftDefaults() };
}
