import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { setPrivate } from '@/core/orders/setPrivate';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { confirm } from '@/ui/confirm';

/** Opens an order to all writers, once its customer has confirmed it. */
export function switchToPublic({ id }: Order, confirmed: () => void) {
  const tell = (is_private: boolean) => appEvents.emit('handleChanges', { id, is_private });
  const switchOrder = async () => {
    tell(false);
    confirmed();
    try {
      await setPrivate(id, false);
      appEvents.emit('getBids', id);
      appEvents.emit('updateOrder', id);
    } catch (failure) {
      tell(true);
      handleError(failure);
    }
  };
  const text = `${translate('SWITCH_TO_PUBLIC.TEXT')} ${translate('SWITCH_TO_PUBLIC.TEXT_')}`;
  const title = translate('SWITCH_TO_PUBLIC.TITLE');
  confirm({ title, text, yes: translate('SWITCH_TO_PUBLIC.BTN_CONFIRM') }, switchOrder);
}
