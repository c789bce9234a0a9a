import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { Orders } from '@/core/orders';
import type { OrderListItem } from '@/core/records/order';
import type { TextTone } from '@/ui/text/textLook';

dayjs.extend(relativeTime);

const HOURS_OF_DAY = 24;

/** How long ago an order ended, or when it is due. */
export function timeText(order: OrderListItem) {
  const date = Orders.isClosed(order) ? order.status_change_date : order.deadline;
  return date ? dayjs(date).fromNow() : '';
}

/** The tone of the time: warning from 24 hours to one hour before the deadline, danger after it. */
export function checkTimeOrder(order: OrderListItem): TextTone {
  if (!Orders.isNotClosed(order)) return 'second';
  const deadline = dayjs(order.deadline);
  if (deadline.isBefore(dayjs())) return 'danger';
  const hours = deadline.diff(dayjs(), 'hour');
  return hours >= 1 && hours < HOURS_OF_DAY ? 'warning' : 'second';
}
