import { handleError } from '@/core/failures/errorHandler';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import { showOrderBusy } from '@/core/orders/hire/showOrderBusy';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { confirm } from '@/ui/confirm';
import { chooseAction } from '@/ui/sheet/chooseAction';

const UNCOVER_DELAY_MS = 1000;

async function deleteReview(orderId: number, reviewId: number) {
  const request = changeOrder(
    orderId,
    () => Orders.deleteReview(reviewId),
    ({ review }) => !review,
  );
  await request.then(() => appEvents.emit('updateOrder', orderId), handleError);
  await later(UNCOVER_DELAY_MS);
}

const askToDelete = (orderId: number, reviewId: number) =>
  confirm(
    {
      title: translate('ORDER_REVIEW.CONFIRM'),
      text: `${translate('ORDER_REVIEW.CONFIRM_YOU_WANT_DELETE')}.`,
      yes: translate('ORDER_REVIEW.DELETE'),
      no: translate('ORDER_REVIEW.NO'),
      destructive: true,
    },
    () => showOrderBusy(orderId, deleteReview(orderId, reviewId)),
  );

/** What the author of an order's review can do with it. */
export function openReviewMenu(order: Order, reviewId: number) {
  chooseAction([
    {
      text: translate('ORDER_CANCELED.EDIT_REVIEW'),
      choose: () => navigate('ReviewScreen', { order }),
    },
    {
      text: translate('ORDER_CANCELED.DELETE_REVIEW'),
      choose: () => askToDelete(order.id, reviewId),
      destructive: true,
    },
  ]);
}
