import { handleError } from '@/core/failures/errorHandler';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Orders } from '@/core/orders';
import { confirm } from '@/ui/confirm';
import { offer } from '@/ui/sheet/offer';

const UNCOVER_DELAY_MS = 1000;

async function deleteReview(id: number) {
  appEvents.emit('orderSpinner', true);
  try {
    await Orders.deleteReview(id);
    appEvents.emit('updateOrder');
  } catch (failure) {
    handleError(failure);
  }
  await later(UNCOVER_DELAY_MS);
  appEvents.emit('orderSpinner', false);
}

const askToDelete = (id: number) =>
  confirm(
    {
      title: translate('ORDER_REVIEW.CONFIRM'),
      text: `${translate('ORDER_REVIEW.CONFIRM_YOU_WANT_DELETE')}.`,
      yes: translate('ORDER_REVIEW.DELETE'),
      no: translate('ORDER_REVIEW.NO'),
      destructive: true,
    },
    () => deleteReview(id),
  );

/** What the author of an order's review can do with it. */
export function openReviewMenu(order: Order, reviewId: number) {
  offer([
    {
      text: translate('ORDER_CANCELED.EDIT_REVIEW'),
      choose: () => navigate('ReviewScreen', { order }),
    },
    {
      text: translate('ORDER_CANCELED.DELETE_REVIEW'),
      choose: () => askToDelete(reviewId),
      destructive: true,
    },
  ]);
}
