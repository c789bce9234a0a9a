import { Billing } from '@/core/billing';
import { isRefusal } from '@/core/http/apiError';

const OPEN = /^(new|pending|processing)$/i;

/**
 * Sends a request for money. When its answer is lost, the list of such requests tells whether it
 * has arrived: there is never more than one open.
 */
export async function requestMoney(
  kind: 'refund/customer' | 'withdraw/executor',
  cents: number,
  send: (cents: number) => Promise<unknown>,
) {
  try {
    await send(cents);
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    const requests = Billing.getItems(kind);
    if (!(await requests.refresh())) {
      throw {
        message:
          'The connection was lost, and we do not know whether your request has arrived. Look at your balance before you try again.',
      };
    }
    const isThere = requests.objects.some(
      ({ state, request_amount }) => OPEN.test(state) && request_amount === cents,
    );
    if (!isThere) throw failure;
  }
}
