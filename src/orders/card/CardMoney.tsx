import { Orders } from '@/core/orders';
import type { OrderListItem, OrderListStatus } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { moneyText } from './moneyText';

interface CardMoneyProps {
  order: OrderListItem;
  status?: OrderListStatus;
}

/** The price of an order, or how many bids it has while the customer chooses. */
export function CardMoney({ order, status }: CardMoneyProps) {
  const isChoosing = Orders.isBidding(order) && status !== 'available' && status !== 'bidding';
  const { bids_count: count = 0 } = order;
  if (!isChoosing) {
    return (
      <AppText size={12} lines={1}>
        {moneyText(order, status)}
      </AppText>
    );
  }
  if (count === 0) return <AppText size={12}>{translate('ORDERS.SHORTLISTING')}</AppText>;
  return (
    <AppText size={12}>
      <AppText size={12} weight="semibold">
        {count}
      </AppText>
      {translate('ORDERS.BID')}
      {count !== 1 && translate('ORDERS.BID_MULTIPLE')}
    </AppText>
  );
}
