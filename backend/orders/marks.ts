import type { OrderMark } from '../records/mark';
import type { World } from '../server/world';

const keyOf = (userId: number, orderId: number) => `${userId}/${orderId}`;

/** A user's own marks on an order. */
export const markOf = ({ state }: World, userId: number, orderId: number): OrderMark =>
  state.marks.get(keyOf(userId, orderId)) ?? { userId, orderId };

export function setMark(
  world: World,
  userId: number,
  orderId: number,
  changes: Partial<OrderMark>,
): void {
  const mark = { ...markOf(world, userId, orderId), ...changes };
  world.state.marks.set(keyOf(userId, orderId), mark);
}
