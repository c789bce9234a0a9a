import { Billing } from '@/core/billing';
import { Orders } from '@/core/orders';
import type { OrderListItem, OrderListStatus } from '@/core/records/order';

/** What an order costs, as its list shows it; nothing where it shows no price. */
export function moneyText(order: OrderListItem, status?: OrderListStatus) {
  const { price, total, contract, bid } = order;
  const kind = Orders.getPriceType(order, status);
  if (!kind) return '';
  if (kind !== 'shared')
    return `${kind === 'around' ? '~ ' : ''}${Billing.inDollars(price || total)}`;
  const share = bid?.percent ? `(${bid.percent}%)` : '';
  return `${Billing.inDollars(contract ? contract.total : bid?.price)} ${share}`.trim();
}
