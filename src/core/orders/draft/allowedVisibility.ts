import { Constants } from '../../constants';
import type { DraftFields, DraftOrder } from '../../records/orderDraft';

/** What a private draft has to become when its customer may not have private orders any more. */
export function allowedVisibility({ is_private }: DraftOrder): DraftFields {
  const { settingsValue: settings } = Constants;
  return is_private && settings && !settings.available_private_order ? { is_private: false } : {};
}
