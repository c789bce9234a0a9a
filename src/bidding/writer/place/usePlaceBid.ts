import { useState } from 'react';
import { Billing } from '@/core/billing';
import { appEvents } from '@/core/live/appEvents';
import type { Routes } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import { sendEvent } from '@/core/tracking/sendEvent';
import { useMemberCaptcha } from '@/ui/captcha/useMemberCaptcha';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';
import { useCloseWhenOver } from '../../useCloseWhenOver';
import { changeOwnBid } from '../changeOwnBid';

/** Cents. */
const HIGHEST_BID = 1_000_000;

const takesNoBid = ({ status, blocked, bid }: Order) =>
  status !== 'BIDDING' || Boolean(blocked) || bid?.status === 'CANCELED';

/** The price of a writer's bid, and the request that it is sent with. */
export function usePlaceBid({ order, type }: Routes['PlaceBid']) {
  const leave = useLeave();
  const closeWhenOver = useCloseWhenOver(order.id);
  const { isBusy, run } = useWork();
  const { passCaptcha, captcha } = useMemberCaptcha();
  const [isDone, setDone] = useState(false);
  const [reason, setReason] = useState('');
  const { bid } = order;
  const [amount, setAmount] = useState(() =>
    Billing.asTyped(Billing.unAmount((type !== 'place' && bid?.price) || order.price)),
  );

  const cents = Billing.toAmount(amount);
  const share = bid ? (bid.percent ?? 0) : (order.offer ?? 0);
  const mine = (cents * share) / 100;
  const pages = order.quantity || 1;

  const request = (token?: string): Promise<unknown> => {
    if (type === 'place' || !bid) return Orders.placeBid(order.id, amount, token);
    if (type === 'edit') return Orders.changeBid(bid.id, amount, reason);
    return Orders.confirmBid(bid.id, amount);
  };
  const isTaken = ({ bid: now }: Order) =>
    now?.status === 'OPENED' && now.confirmed === true && now.price === cents;

  const send = async (token?: string) => {
    const change = () => changeOwnBid(order.id, () => request(token));
    await changeOrder(order.id, change, isTaken);
    appEvents.emit('updateOrder', order.id);
    if (type === 'place') {
      appEvents.emit('orders:AVAILABLE');
      appEvents.emit('orders:BIDDING');
      sendEvent('place_bid');
    }
    setDone(true);
    leave();
  };

  const submit = async () => {
    const passed = await passCaptcha();
    if (!passed) return;
    await run(
      () => send(passed.g_recaptcha_response),
      () => void closeWhenOver(takesNoBid),
    );
  };

  return {
    amount,
    setAmount,
    reason,
    setReason,
    captcha,
    submit,
    isBusy,
    isDone,
    isTooLow: cents < order.price,
    canSubmit:
      !isDone &&
      cents > 0 &&
      cents >= order.price &&
      cents <= HIGHEST_BID &&
      (type !== 'edit' || reason !== ''),
    /** Cents, not always whole ones. */
    figures: { perPage: cents / pages, minePerPage: mine / pages, mine },
  };
}
