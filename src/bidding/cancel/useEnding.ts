import { useState } from 'react';
import { asApiError } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/alert';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';

const NOT_DELIVERED = 'UNABLE_TO_RELEASE_PAYMENT';

interface Ending<Reply> {
  send: (confirmed: boolean) => Promise<Reply>;
  /** Tells the other screens, right before this one closes. */
  done: (reply: Reply) => void;
  /** How many screens lead back to the order. */
  screens: number;
}

/** Ends an order or a contract, once; asks again when the writer has delivered nothing final. */
export function useEnding() {
  const leave = useLeave();
  const { isBusy, run } = useWork();
  const [isEnded, setEnded] = useState(false);

  const end = async <Reply>(ending: Ending<Reply>, confirmed = false): Promise<void> => {
    let answer: { reply: Reply } | 'question' | undefined;
    const isAnswered = await run(async () => {
      try {
        answer = { reply: await ending.send(confirmed) };
      } catch (failure) {
        if (asApiError(failure).code !== NOT_DELIVERED) throw failure;
        answer = 'question';
      }
    });
    // A lost answer does not tell whether the contract has ended.
    if (!isAnswered || !answer) return appEvents.emit('updateOrder');
    if (answer === 'question') {
      return askToConfirm(
        () => leave(),
        () => void end(ending, true),
      );
    }
    setEnded(true);
    ending.done(answer.reply);
    leave(ending.screens);
  };

  return { isBusy: isBusy || isEnded, end };
}

function askToConfirm(cancel: () => void, confirm: () => void) {
  showAlert(
    `${translate('END_CONTRACT.CONFIRM_END_CONTRACT')}!`,
    translate('END_CONTRACT.WRITER_HAS_NOT_UPLOADED'),
    [
      { text: translate('END_CONTRACT.CANCEL'), style: 'cancel', onPress: cancel },
      { text: translate('END_CONTRACT.YES_CONFIRM'), onPress: confirm },
    ],
  );
}
