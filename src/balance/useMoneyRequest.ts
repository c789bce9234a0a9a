import { Billing } from '@/core/billing';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { showAlert } from '@/platform/screen/alert';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';
import { requestMoney } from './requests';

const KINDS = {
  refund: {
    list: 'refund/customer',
    send: (cents: number) => Billing.createRefund(cents),
    event: 'request_refund',
  },
  withdrawal: {
    list: 'withdraw/executor',
    send: (cents: number) => Billing.postWithdrawPayment(cents),
    event: 'request_withdraw',
  },
} as const;

/** Asks for money to be paid out, and goes back to the balance once the user knows that it worked. */
export function useMoneyRequest(kind: keyof typeof KINDS) {
  const { list, send, event } = KINDS[kind];
  const { isBusy, run } = useWork();
  const leave = useLeave();

  /** `check` rejects when the terms are others than the user has agreed to. */
  const ask = async (dollars: string, check?: () => Promise<void>) => {
    if (isBusy) return;
    const isDone = await run(async () => {
      await check?.();
      await requestMoney(list, Billing.toAmount(dollars), send);
    });
    if (!isDone) return;
    showAlert('We have received your request', 'Requests are processed within 10 business days.', [
      { text: translate('GOT_IT'), onPress: () => leave() },
    ]);
    sendEvent(event, { value: Number(dollars) });
  };
  return { isBusy, ask };
}
