import { ApiError, isUnanswered } from '../http/apiError';
import { later } from '../later';
import { ValueSubject } from '../live/subject';
import { log } from '../log';

/** So long after the line broke, a payment cannot arrive any more. */
const SEARCH_MS = 30_000;
const PAUSE_MS = 2000;

export const notPaid = new ApiError('unanswered', {
  message: 'Your payment has not arrived, and nothing was paid. Please try again',
});

export const paymentUnknown = new ApiError('unanswered', {
  message:
    'We cannot tell whether your payment has arrived. Please look at your balance before you try again',
});

/** Whether a payment is being looked for. The spinner says so. */
export const isPaymentSought = new ValueSubject(false);

/**
 * Sends a payment. If its answer is lost, it is looked for until it cannot arrive any more; the
 * screen stays covered meanwhile. `find` resolves with what shows that this very payment was made.
 */
export async function payOnce<Reply, Proof>(
  send: () => Promise<Reply>,
  find: () => Promise<Proof | undefined>,
): Promise<Reply | Proof> {
  try {
    return await send();
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
  }
  isPaymentSought.next(true);
  try {
    return await search(find);
  } finally {
    isPaymentSought.next(false);
  }
}

async function search<Proof>(find: () => Promise<Proof | undefined>) {
  const end = Date.now() + SEARCH_MS;
  for (;;) {
    const isLast = Date.now() >= end;
    const proof = await find().catch((failure: unknown) => {
      log('Look for a payment', failure);
      if (isLast || !isUnanswered(failure)) throw paymentUnknown;
      return undefined;
    });
    if (proof !== undefined) return proof;
    if (isLast) throw notPaid;
    await later(PAUSE_MS);
  }
}
