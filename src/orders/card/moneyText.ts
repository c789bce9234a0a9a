import { Billing } from '@/core/billing';
import { Orders } from '@/core/orders';
import type { OrderListItem, OrderListStatus } from '@/core/records/order';

const dollars = (cents?: number) => (cents === undefined ? '' : Billing.inDollars(cents));

/** What an order costs, as its list shows it; nothing where it shows no price. */
export function moneyText(order: OrderListItem, status?: OrderListStatus) {
  const { price, total, contract, bid } = order;
  const kind = Orders.getPriceType(order, status);
  if (!kind) return '';
  if (kind !== 'shared') return `${kind === 'around' ? '~ ' : ''}${dollars(price || total)}`;
  const share = bid?.percent ? `(${bid.percent}%)` : '';
  return `${dollars(contract ? contract.total : bid?.price)} ${share}`.trim();
}
