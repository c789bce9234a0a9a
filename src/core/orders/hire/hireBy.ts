import { Orders } from '..';
import { withTimeout } from '../../later';
import { changeShownLate } from '../../live/changeShownLate';
import type { HirePreview, HireResult } from '../../records/bid';
import type { Order } from '../../records/order';
import { LOOK_MS, readUntilShown } from '../../saving/readUntilShown';
import { changeOrder } from '../changeOrder';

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
 * Hires the writer of a bid. If the total is no longer the agreed one, nobody is hired, and it
 * resolves with the present costs.
 */
export async function hireBy(wanted: Hire): Promise<StartedContract | HirePreview> {
  const { orderId, bidId, writerId, agreed } = wanted;
  const hire = async () => {
    const preview = agreed === undefined ? undefined : await Orders.getApproveData(bidId);
    if (preview && preview.contract_total_amount !== agreed) return preview;
    return Orders.handleBidAction(bidId, 'approve');
  };
  const isHired = ({ status, executor }: Order) =>
    status === 'IN_PROGRESS' && executor?.id === writerId;
  const reply = await changeOrder(orderId, hire, isHired, { needsNoReread: true });
  if ('contract_total_amount' in reply) return reply;
  if ('first_order' in reply) {
    const look = readUntilShown(
      () => Orders.getOrder(orderId),
      ({ status }) => status !== 'BIDDING',
      () => changeShownLate.next(),
    );
    const order = await withTimeout(LOOK_MS, look).catch(() => undefined);
    return { ...reply, total: order?.contract?.total };
  }
  // The order does not tell whether it is the customer's first one.
  const { price, contract } = reply;
  return { order: orderId, price, first_order: false, total: contract?.total };
}
