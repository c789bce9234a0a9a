import { remoteValue } from '../../settings/remoteValue';
import { DefaultDraft } from './DefaultDraft';
import type { OrderFormParams } from './orderFormParams';

/** The default draft with the remote values laid over it. */
export const draftDefaults = (): OrderFormParams['draftDefault'] => ({
  ...DefaultDraft,
  ...remoteValue('default_short_form'),
});

/** The parameters that every caller gives to the order form. */
export function orderFormDefaults() {
  return { bannerInfo: remoteValue('banner_info'), draftDefault: draftDefaults() };
}
