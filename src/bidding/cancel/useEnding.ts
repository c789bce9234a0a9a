import { useState } from 'react';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { confirm } from '@/ui/confirm';
import { changeOrder, wantsConfirmation } from '@/core/orders/changeOrder';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';

export type Ended = Pick<Order, 'can_be_resubmitted'>;

interface Ending {
  send: (confirmed: boolean) => Promise<Ended | undefined>;
  /** Whether an order that was read after a failure has ended in this very way. */
  isDone: (order: Order) => boolean;
  /** Tells the other screens, right before this one closes. */
  done: (ended?: Ended) => void;
  /** How many screens lead back to the order. */
  screens: number;
}

/** Ends an order or a contract, once; asks again when the writer has delivered nothing final. */
export function useEnding({ id }: Order) {
  const leave = useLeave();
  const { isBusy, run } = useWork();
  const [isEnded, setEnded] = useState(false);

  const end = async (ending: Ending, confirmed = false): Promise<void> => {
    const { send, isDone, done, screens } = ending;
    let ended: Ended | undefined;
    let isQuestioned = false;
    const isOver = await run(async () => {
      try {
        ended = await changeOrder(id, () => send(confirmed), isDone);
      } catch (failure) {
        if (!wantsConfirmation(failure)) throw failure;
        isQuestioned = true;
      }
    });
    if (isQuestioned) {
      return askToConfirm(
        () => leave(),
        () => void end(ending, true),
      );
    }
    if (!isOver) return;
    setEnded(true);
    done(ended);
    leave(screens);
  };

  return { isBusy: isBusy || isEnded, end };
}

function askToConfirm(refused: () => void, confirmed: () => void) {
  const question = {
    title: `${translate('END_CONTRACT.CONFIRM_END_CONTRACT')}!`,
    text: translate('END_CONTRACT.WRITER_HAS_NOT_UPLOADED'),
    yes: translate('END_CONTRACT.YES_CONFIRM'),
    no: translate('END_CONTRACT.CANCEL'),
    refused,
  };
  confirm(question, confirmed);
}
