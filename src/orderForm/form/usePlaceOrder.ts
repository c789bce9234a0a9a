import { useEffect, useRef, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { useValue } from '@/core/live/useValue';
import { placeableDeadline } from '@/core/orders/deadlines';
import { chosenFields } from '@/core/orders/draft/draftFields';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { checkPrice, placeDraft } from '@/core/orders/draft/placeDraft';
import type { OrderFormModel } from '../model/OrderFormModel';
import { reportPlaced } from './formEvents';
import { usePlacedElsewhere } from './usePlacedElsewhere';
import { useShowPlaced } from './useShowPlaced';

interface PlaceOrder {
  model: OrderFormModel;
  /** A writer to invite to the order. */
  writer?: number;
  /** A visitor needs an account first. */
  askToSignUp: () => void;
}

/** Offers the order to the writers, exactly as the form shows it. */
export function usePlaceOrder({ model, writer, askToSignUp }: PlaceOrder) {
  const showOrder = useShowPlaced();
  const { addOrder, inviteWrId, clearInviteWrId } = useOrderContext();
  const [isPlacing, setPlacing] = useState(false);
  const { draft, state } = model;
  const order = useValue(draft.order);
  const { unsaved } = useValue(draft.state);
  /** The last price on the screen that belonged to the values shown with it. */
  const seenPrice = useRef(0);
  useEffect(() => {
    if (order && unsaved.length === 0) seenPrice.current = order.price ?? 0;
  }, [order, unsaved]);
  const values = () => chosenFields(state.value.fields);

  usePlacedElsewhere(draft, { isBusy: isPlacing, hasChanges: unsaved.length > 0 });

  const place = async (agreed?: number) => {
    // Without the last changes another order would be published than the one on the screen.
    if (!(await draft.save())) return;
    if (draft.isGuest) {
      checkPrice(draft, agreed);
      addOrder(values(), agreed);
      askToSignUp();
      return;
    }
    const order = await placeDraft(draft, {
      writers: [writer, inviteWrId],
      values: state.value.fields,
      agreed,
    });
    if (!order) return;
    draft.end();
    if (inviteWrId) clearInviteWrId();
    reportPlaced(order, state.value.directoryInfo);
    showOrder(order.id, Boolean(values().is_private));
  };

  const placeOrder = async () => {
    // What a step that was opened again holds anew has its price on the screen first.
    if (model.openEditor.saveChanges()) return;
    // The price that the customer has seen: saving may change it.
    const agreed = seenPrice.current;
    const { deadline } = values();
    const placeable = placeableDeadline(deadline);
    if (placeable !== deadline) model.moveDeadline(placeable);
    setPlacing(true);
    await place(agreed).catch(handleError);
    setPlacing(false);
  };

  return { isPlacing, placeOrder };
}
