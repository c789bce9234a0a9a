import { Orders } from '..';
import { appEvents } from '../../live/appEvents';
import type { HirePreview, HireResult } from '../../records/bid';

interface Hire {
  orderId: number;
  bidId: number;
  writerId: number;
  /** The total that the customer has agreed to; cents. */
  agreed?: number;
}

export interface StartedContract extends HireResult {
  /** The price of the contract; cents. The writer may have changed it at the last moment. */
  total?: number;
}

export const isPreview = (reply: HireResult | HirePreview): reply is HirePreview =>
  'contract_total_amount' in reply;

/**
 * Hires the writer of a bid at the agreed total, or resolves with other costs. If that fails, the order
 * tells whether the writer works on it all the same: an earlier press may have worked unseen.
 */
export async function hireBy(wanted: Hire): Promise<StartedContract | HirePreview> {
  const { orderId, bidId, writerId, agreed } = wanted;
  const hire = async () => {
    const preview = agreed === undefined ? undefined : await Orders.getApproveData(bidId);
    if (preview && preview.contract_total_amount !== agreed) return preview;
    return Orders.handleBidAction(bidId, 'approve');
  };
  const reply = await hire().catch(async (failure: unknown) => {
    const order = await Orders.getOrder(orderId).catch(() => undefined);
    if (order?.status === 'IN_PROGRESS' && order.executor?.id === writerId) return order;
    appEvents.emit('updateOrder', orderId);
    throw failure;
  });
  if ('contract_total_amount' in reply) return reply;
  if ('first_order' in reply) {
    const order = await Orders.getOrder(orderId).catch(() => undefined);
    return { ...reply, total: order?.contract?.total };
  }
  // The order does not tell whether it is the customer's first one.
  const { price, contract } = reply;
  return { order: orderId, price, first_order: false, total: contract?.total };
}
