import { remoteValue } from '../settings/remoteValue';
import { DefaultDraft } from './DefaultDraft';
import type { OrderFormParams } from './orderFormParams';

/** The default draft with the remote values laid over it. */
export function draftDefaults(): OrderFormParams['draftDefault'] {
  return { ...DefaultDraft, ...remoteValue('default_short_form') };
}

/** What every entry into the order form hands over. */
export function orderFormDefaults() {
  return { bannerInfo: remoteValue('banner_info'), draftDefault: draftDefaults() };
}
