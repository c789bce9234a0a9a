import { useState } from 'react';
import { handleError, showProblem } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import { deadlineProblem, onTheWire } from '@/core/orders/deadlines';
import type { Order } from '@/core/records/order';

type ChangeOrder = (change: (order: Order) => Partial<Order>) => void;

/** Moves the deadline of an order: at once on the screen, and back after a failure. */
export function useDeadlineExtension(order: Order | undefined, change: ChangeOrder) {
  const [isExtending, setExtending] = useState(false);

  const extendDate = async (chosen?: Date) => {
    if (!chosen || !order || isExtending) return;
    const former = order.initial_deadline;
    const message = deadlineProblem(chosen, former);
    if (message) {
      showProblem(message);
      return;
    }
    const initial_deadline = onTheWire(chosen);
    setExtending(true);
    change(() => ({ initial_deadline }));
    try {
      await changeOrder(
        order.id,
        () => Orders.extendDeadline(order.id, { initial_deadline }),
        (latest) => Date.parse(latest.initial_deadline ?? '') === Date.parse(initial_deadline),
      );
    } catch (failure) {
      // Another reading may have brought a newer deadline meanwhile.
      change((shown) =>
        shown.initial_deadline === initial_deadline ? { initial_deadline: former } : {},
      );
      handleError(failure);
    }
    setExtending(false);
  };

  return { isExtending, extendDate };
}
