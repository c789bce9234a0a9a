import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import type { Routes } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import { toggleFavourite } from '@/core/writers/writerActions';
import { useLeave } from '@/ui/navigation/useLeave';
import { reloadOrderLists } from '../contract/reloadOrderLists';
import { useConfirmedWork } from '../contract/useConfirmedWork';
import { useCloseWhenOver } from '../useCloseWhenOver';
import { askAboutFavourite, askToConfirm } from './questions';

const addToFavorites = (orderId: number, writer: NonNullable<Order['executor']>) =>
  toggleFavourite(writer).then(() => appEvents.emit('updateOrder', orderId), handleError);

/** Releases the contract's money up to a percentage; 100 completes the contract. */
export function useRelease({ order, type }: Routes['OrderReleasePaymentScreen'], percent: number) {
  const leave = useLeave();
  const { id, executor } = order;
  const closeWhenOver = useCloseWhenOver(id);
  const { isBusy, runConfirmed } = useConfirmedWork(
    () => void closeWhenOver(({ status }) => status !== 'IN_PROGRESS'),
  );
  const [isPaid, setPaid] = useState(false);

  /** A completed contract that was reopened is still paid in full, so the status counts, too. */
  const isPaidNow = ({ contract, status }: Order) =>
    (contract?.paid_percent ?? 0) >= percent && (percent < 100 || status === 'COMPLETED');
  const send = async (request: () => Promise<unknown>) => {
    const isDone = await runConfirmed(
      // After a confirmation, paying 100 percent completes the contract as well.
      (confirmed) =>
        changeOrder(
          id,
          confirmed ? () => Orders.contractPay(id, percent, true) : request,
          isPaidNow,
        ),
      // A release of 100 percent ends the contract, so the server asks for a final file.
      () => askToConfirm(percent === 100 ? 'contract-end' : type),
    );
    if (!isDone) return;

    setPaid(true);
    if (percent === 100) reloadOrderLists(id);
    else appEvents.emit('updateOrder', id);
    if (percent < 100 || !executor || executor.is_favourite) return leave();
    askAboutFavourite(executor.nickname, (isWanted) => {
      if (isWanted) void addToFavorites(id, executor);
      leave();
    });
  };

  const releasePayment = () => send(() => Orders.contractPay(id, percent, false));
  const finishContract = () => send(() => Orders.contractFinish(id, percent, false));

  return { isBusy, isPaid, releasePayment, finishContract };
}
