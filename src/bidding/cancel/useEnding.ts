import { useState } from 'react';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { userConfirms } from '@/ui/confirm';
import { useLeave } from '@/ui/navigation/useLeave';
import { useConfirmedWork } from '../contract/useConfirmedWork';
import { useCloseWhenOver } from '../useCloseWhenOver';

export type Ended = Pick<Order, 'can_be_resubmitted'>;

interface Ending {
  send: (confirmed: boolean) => Promise<Ended | undefined>;
  /** Whether an order that was read after a failure has ended in this very way. */
  isDone: (order: Order) => boolean;
  /** Tells the other screens, right before this one closes. */
  done: (ended?: Ended) => void;
}

/**
 * Ends an order or a contract once, and then closes as many `screens` as lead back to the order. If
 * the writer has not delivered final files, the user has to confirm it.
 */
export function useEnding({ id, status: opened }: Order, screens: number) {
  const leave = useLeave();
  const closeWhenOver = useCloseWhenOver(id);
  const { isBusy, runConfirmed } = useConfirmedWork(
    () => void closeWhenOver(({ status }) => status !== opened, screens),
  );
  const [isEnded, setEnded] = useState(false);

  const end = async ({ send, isDone, done }: Ending) => {
    let ended: Ended | undefined;
    const hasEnded = await runConfirmed(async (confirmed) => {
      ended = await changeOrder(id, () => send(confirmed), isDone);
    }, askToConfirm);
    if (!hasEnded) return;
    setEnded(true);
    done(ended);
    leave(screens);
  };

  return { isBusy: isBusy || isEnded, end };
}

const askToConfirm = () =>
  userConfirms({
    title: `${translate('END_CONTRACT.CONFIRM_END_CONTRACT')}!`,
    text: translate('END_CONTRACT.WRITER_HAS_NOT_UPLOADED'),
    yes: translate('END_CONTRACT.YES_CONFIRM'),
    no: translate('END_CONTRACT.CANCEL'),
  });
