import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';

export function ArchiveOrderComponent(_: { order: Order }) {
  return <AppText center>{translate('ARCHIVED_ORDER.THIS_ORDER_IS_ARCHIVED')}</AppText>;
}
