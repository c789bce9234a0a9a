import { useEffect, useRef, useState } from 'react';
import { handleError, showProblem } from '@/core/failures/errorHandler';
import { useValue } from '@/core/live/useValue';
import { hasPassed, postponeIfTooSoon } from '@/core/orders/deadlines';
import { checkPrice, placeDraft } from '@/core/orders/draft/placeDraft';
import { visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { translate } from '@/core/texts';
import type { OrderFormModel } from '../model/OrderFormModel';
import { reportPlaced } from './formTracking';
import { usePlacedElsewhere } from './usePlacedElsewhere';
import { useShowPlaced } from './useShowPlaced';

interface PlaceOrder {
  model: OrderFormModel;
  /** A visitor needs an account first. */
  askToSignUp: () => void;
}

/** Offers the order to the writers, exactly as the form shows it. */
export function usePlaceOrder({ model, askToSignUp }: PlaceOrder) {
  const showOrder = useShowPlaced();
  const [isPlacing, setPlacing] = useState(false);
  const { draft } = model;
  const order = useValue(draft.order);
  const { unsaved } = useValue(draft.state);
  /** The last price on the screen while everything was saved, in cents. */
  const seenPrice = useRef(0);
  useEffect(() => {
    if (order && unsaved.length === 0) seenPrice.current = order.price ?? 0;
  }, [order, unsaved]);

  usePlacedElsewhere(draft, isPlacing);

  const place = async (agreed?: number) => {
    if (draft.isGuest) {
      draft.take({ deadline: postponeIfTooSoon(draft.fields.value.deadline ?? undefined) });
      if (!(await draft.save())) return;
      checkPrice(draft, agreed);
      visitorsOrders.change(visitorsOrders.begun?.id, { agreed });
      askToSignUp();
      return;
    }
    const order = await placeDraft(draft, agreed);
    if (!order) return;
    reportPlaced(order);
    showOrder(order.id, Boolean(order.is_private));
  };

  const placeOrder = async () => {
    // If a reopened step has changes, they are saved first: the customer has to see their price.
    if (model.openEditor.saveChanges()) return;
    // The form may have been open for days.
    if (hasPassed(draft.fields.value.deadline)) {
      showProblem(translate('DRAFT_ORDER.DEADLINE_HAS_PASSED'));
      return model.ask('deadline');
    }
    // The price that the customer has seen: saving may change it.
    const agreed = seenPrice.current;
    setPlacing(true);
    await place(agreed).catch(handleError);
    setPlacing(false);
  };

  return { isPlacing, placeOrder };
}
