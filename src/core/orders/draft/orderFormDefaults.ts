import { remoteValue } from '../../settings/remoteValue';
import { DefaultDraft } from './DefaultDraft';
import type { OrderDraftDefaults } from './orderFormParams';

/** The default draft with the remote values laid over it. */
export const draftDefaults = (): OrderDraftDefaults => ({
  ...DefaultDraft,
  ...remoteValue('default_short_form'),
});

/** The parameters that every caller gives to the order form. */
export const orderFormDefaults = () => ({ bannerInfo: remoteValue('banner_info') });
