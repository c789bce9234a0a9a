import type { OrderListItem } from '@/core/records/order';
import { OrderCard } from '@/orders/card/OrderCard';
import { OrderHeading } from '@/orders/screen/OrderHeading';
import { Sample } from '../Sample';

const DAY_MS = 86_400_000;
const deadline = new Date(Date.now() + 3 * DAY_MS).toISOString();

const order: OrderListItem = {
  id: 40_357,
  topic: 'Heat waves and the elderly: what a city can do',
  status: 'BIDDING',
  deadline,
  status_change_date: new Date(Date.now() - DAY_MS).toISOString(),
  language: 1,
  product: 1,
  level: 1,
  service: 1,
  bids_count: 12,
  new_bids: 3,
  price: 12_200,
  score: 1,
};
const states = ['BIDDING', 'IN_PROGRESS', 'COMPLETED', 'CANCELED'] as const;

/** An order in its header and in a list, whose rows are plain boxes in a browser. */
export function OrderParts() {
  return (
    <>
      <Sample title="In a header">
        {states.map((status) => (
          <OrderHeading key={status} order={{ id: order.id, status }} />
        ))}
      </Sample>
      <Sample title="In a list">
        {states.map((status) => (
          <div key={status}>
            <OrderCard
              isStatic
              order={{ ...order, status, paid: 100, review: { rate_value: 4 } }}
            />
          </div>
        ))}
      </Sample>
    </>
  );
}
