import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import type { Routes } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { changeOrder, wantsConfirmation } from '@/core/orders/changeOrder';
import { Orders } from '@/core/orders';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';
import { toggleFavourite } from '@/core/writers/writerActions';
import { tellOfMove } from '../contract/tellOfMove';
import { askAboutFavourite, askToConfirm } from './questions';

const addToFavorites = (orderId: number, writer: NonNullable<Order['executor']>) =>
  toggleFavourite(writer).then(() => appEvents.emit('updateOrder', orderId), handleError);

/** Pays the writer until he has got so many per cent in all; 100 complete the contract. */
export function useRelease({ order, type }: Routes['OrderReleasePaymentScreen'], percent: number) {
  const leave = useLeave();
  const { isBusy, run } = useWork();
  const [isPaid, setPaid] = useState(false);
  const { id, executor } = order;

  const send = async (request: () => Promise<unknown>) => {
    let isQuestioned = false;
    const isDone = await run(async () => {
      try {
        await changeOrder(id, request, ({ contract }) => (contract?.paid_percent ?? 0) >= percent);
      } catch (failure) {
        if (!wantsConfirmation(failure)) throw failure;
        isQuestioned = true;
      }
    });
    if (isQuestioned) return askToConfirm(type, confirmedReleasePayment);
    if (!isDone) return;

    setPaid(true);
    if (percent === 100) tellOfMove(id);
    else appEvents.emit('updateOrder', id);
    if (percent < 100 || !executor || executor.is_favourite) return leave();
    askAboutFavourite(executor.nickname, (isWanted) => {
      if (isWanted) void addToFavorites(id, executor);
      leave();
    });
  };

  const releasePayment = (confirmed = false) =>
    send(() => Orders.contractPay(id, percent, confirmed));
  const confirmedReleasePayment = () => void releasePayment(true);
  const finishContract = () => send(() => Orders.contractFinish(id, percent, false));

  return { isBusy, isPaid, releasePayment, finishContract };
}
