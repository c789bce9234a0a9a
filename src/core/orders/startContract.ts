import type { HirePreview, HireResult, OrderBid } from '../records/bid';
import type { Order } from '../records/order';
import { answerOf } from './answerOf';
import { Orders } from '.';

/** Hires by a bid unless its price has changed; resolves with the new costs then. */
async function hire(bidId: number, { contract_total_amount: agreed }: HirePreview) {
  const preview = await Orders.getApproveData(bidId);
  if (preview && preview.contract_total_amount !== agreed) return preview;
  return Orders.handleBidAction(bidId, 'approve');
}

/**
 * Hires the writer of a bid at the costs that the customer has agreed to, or resolves with others.
 * When the answer was lost, the order tells whether the contract has started.
 */
export async function startContract(
  { id, price = 0, executor: writer }: OrderBid,
  order: Order,
  agreed: HirePreview,
): Promise<HireResult | HirePreview | undefined> {
  const reply = await answerOf(
    hire(id, agreed),
    order.id,
    ({ status, executor }) => status === 'IN_PROGRESS' && executor?.id === writer.id,
  );
  if (!reply || 'contract_total_amount' in reply) return reply;
  // Only the server knows what the purchase counts as.
  if (!('first_order' in reply)) return { order: order.id, price, first_order: false };
  void Orders.hireOrderAnalytics(reply, order);
  return reply;
}
