import { Contract } from '@/bidding/contract/Contract';
import { Bidding } from '@/bidding/customer/Bidding';
import type { BidsTab } from '@/bidding/customer/bidsTab';
import { AvailableComponent } from '@/bidding/writer/AvailableComponent';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import type { OrderScreenParams } from '../params';
import { ArchivedOrder } from './ArchivedOrder';
import { GoOnWithDraft } from './GoOnWithDraft';
import { NotHired } from './NotHired';

interface OrderBodyProps extends Pick<OrderScreenParams, 'status'> {
  order: Order;
  getOrder: () => Promise<unknown>;
  setSearch: (tab: BidsTab) => void;
}

/** Whether an order still shows its bids to the customer, as nobody was hired. */
const isCustomersBidding = ({ contract, status }: Order) =>
  !contract && (status === 'BIDDING' || status === 'CANCELED');

/** Chooses the body of the order screen by the user's role and the order's state. */
export function OrderBody({ order, status, getOrder, setSearch }: OrderBodyProps) {
  const { isCustomer, isWriter } = useUser();
  if (order.status === 'DRAFT') return <GoOnWithDraft order={order} />;
  if (isCustomer && order.archived) return <ArchivedOrder order={order} />;
  if (isCustomer && isCustomersBidding(order)) {
    return <Bidding order={order} setSearch={setSearch} />;
  }
  if (isWriter && order.status === 'BIDDING') {
    return <AvailableComponent order={order} status={status} getOrder={getOrder} />;
  }
  if (!isCustomer && !order.contract) return <NotHired order={order} />;
  const resubmit = () => navigate('ResubmitOrderScreen', { order });
  return <Contract order={order} resubmit={resubmit} />;
}
