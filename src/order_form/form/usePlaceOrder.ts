import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import type { Routes } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { useOrderContext } from '@/core/orders/OrderProvider';
import { Orders } from '@/core/orders';
import { placeDraft } from '@/core/orders/placeDraft';
import { placeableDeadline } from '@/core/orders/placeableDeadline';
import { draftValues } from '../model/draftValues';
import type { OrderFormModel } from '../model/OrderFormModel';
import type { OpenStep } from '../steps/openStep';
import { reportPlaced } from './formEvents';

interface PlaceOrder {
  model: OrderFormModel;
  openStep: OpenStep;
  /** A writer to invite to the order. */
  writer?: number;
  /** A visitor needs an account first. */
  askToSignUp: () => void;
}

/** Offers the order to the writers, exactly as the form shows it. */
export function usePlaceOrder({ model, openStep, writer, askToSignUp }: PlaceOrder) {
  const navigation = useNavigation();
  const { addOrder, inviteWrId, clearInviteWrId } = useOrderContext();
  const [isPlacing, setPlacing] = useState(false);
  const { sync, state } = model;
  const values = () => draftValues(state.value.formStep);

  /**
   * A step that was opened again may hold something new. It is saved, and the customer sees what it
   * costs before the order goes out.
   */
  const isAsPriced = () => {
    const before = state.value;
    const known = JSON.stringify(values());
    if (!openStep.save()) return true;
    if (state.value === before || JSON.stringify(values()) !== known) return false;
    state.next(before);
    return true;
  };

  const invite = (order: Order) => {
    for (const id of new Set([writer, inviteWrId])) {
      if (id) Orders.autoInviteWriterToOrder(order.id, id).catch(handleError);
    }
    if (inviteWrId) clearInviteWrId();
  };

  const showOrder = ({ id }: Order) => {
    const params: Routes['OrderScreen'] = {
      id,
      back: 'orders',
      is_private: Boolean(values().is_private),
    };
    // In the signed-in app the form lies in a stack of its own, which goes as a whole.
    (navigation.getParent() ?? navigation).dispatch(StackActions.replace('OrderScreen', params));
  };

  const place = async () => {
    // Without the last changes another order would be published than the one on the screen.
    if (!(await sync.save()) || !sync.id) return;
    const order = await placeDraft(sync.id);
    if (!order?.id) return;
    sync.end();
    reportPlaced(order, state.value.directoryInfo);
    appEvents.emit('orders:OPENED');
    appEvents.emit('orders:DRAFTS');
    invite(order);
    showOrder(order);
  };

  const placeOrder = async () => {
    if (!isAsPriced()) return;
    const { deadline } = values();
    const placeable = placeableDeadline(deadline);
    if (placeable !== deadline) model.moveDeadline(placeable);
    if (sync.isGuest) {
      addOrder(values());
      askToSignUp();
      return;
    }
    setPlacing(true);
    await place().catch(handleError);
    setPlacing(false);
  };

  return { isPlacing, placeOrder };
}
