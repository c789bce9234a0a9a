import { Orders } from '..';
import type { HirePreview, OrderBid } from '../../records/bid';
import type { Order } from '../../records/order';
import { hireBy, isPreview } from './hireBy';

/** Hires the writer of a bid at the costs that the customer has seen, or resolves with new ones. */
export async function startContract(
  { id: bidId, executor }: OrderBid,
  order: Order,
  { contract_total_amount: agreed }: Pick<HirePreview, 'contract_total_amount'>,
) {
  const reply = await hireBy({ orderId: order.id, bidId, writerId: executor.id, agreed });
  if (!isPreview(reply)) void Orders.hireOrderAnalytics(reply, order);
  return reply;
}
