import { oncePerSession, signedOut } from '../auth/session';
import { Storage } from '../storage';
import { findLostResult, notConfirmed, sendOnce, type UniqueRequest } from './sendOnce';
import { isCheckingLostReply, runBlocking } from './sendOnceBlocking';

/**
 * How long a payment is remembered if the user was not told how it ended. An equal payment after
 * this time is sent without a question.
 */
const MEMORY_MS = 5 * 60_000;
/**
 * A successful payment is remembered for this much longer, in case the app is closed before the
 * user is told.
 */
const TOLD_MS = 2000;
const KEY = 'payments';

interface Row {
  id: number;
}

/** A payment as the phone remembers it. */
interface Sent {
  paymentKey: string;
  sentAt: number;
  /** The rows that were there before it was sent. */
  before: Row[];
  /** The user was not told how it ended: the app was closed, or the server could not be reached. */
  isUnreported?: boolean;
}

interface Payment<Reply, Found, Listed extends Row> extends UniqueRequest<Reply, Listed[], Found> {
  /** Identifies the payment: two with the same text count as the same payment. */
  paymentKey: string;
  find: (now: Listed[], before: Row[]) => Found | undefined;
  /** Asks whether to pay again after an equal payment went through and the user was not told. */
  askToPayAgain?: (earlier: Found) => Promise<boolean>;
}

let sent: Sent[] = [];
signedOut.subscribe(() => (sent = []));

function keep(payments: Sent[]) {
  sent = payments;
  return Storage.storeData(KEY, JSON.stringify(sent));
}

async function forget(payment: Sent) {
  if (sent.includes(payment)) await keep(sent.filter((one) => one !== payment));
}

/** Restores the payments whose end the user had not been told when the app was closed. */
export const recallPayments = oncePerSession(async () => {
  const stored = JSON.parse((await Storage.getData(KEY)) || '[]') as Sent[];
  sent = stored.map((one) => ({ ...one, isUnreported: true }));
  for (const one of sent) setTimeout(() => void forget(one), one.sentAt + MEMORY_MS - Date.now());
});

/**
 * Looks for an equal payment whose end the user was not told. Resolves with it if it went through
 * and the user does not want to pay again, else with nothing.
 */
export async function findUnreportedPayment<Found, Listed extends Row>(
  payment: Payment<unknown, Found, Listed>,
) {
  const { paymentKey, read, find, askToPayAgain } = payment;
  const unreported = sent.find((one) => one.isUnreported && one.paymentKey === paymentKey);
  if (!unreported) return undefined;
  const { before, sentAt } = unreported;
  const times = { sentAt, lostAt: sentAt };
  const earlier = await findLostResult(
    read,
    (now) => find(now, before),
    times,
    isCheckingLostReply,
  );
  if (earlier !== undefined && !(await askToPayAgain?.(earlier))) return earlier;
  await forget(unreported);
  return undefined;
}

/**
 * Pays once, even if the app is closed before the user is told the result: when the same is paid
 * again, the first payment is looked for. If it went through, `askToPayAgain` decides.
 */
export const payOnce = <Reply, Found, Listed extends Row>(payment: Payment<Reply, Found, Listed>) =>
  runBlocking(async () => {
    const earlier = await findUnreportedPayment(payment);
    if (earlier !== undefined) return earlier;
    const own: Sent = { paymentKey: payment.paymentKey, sentAt: Date.now(), before: [] };
    const forgetAfter = (ms: number) => setTimeout(() => void forget(own), ms);
    const send = async (before: Listed[]) => {
      own.before = before.map(({ id }) => ({ id }));
      await keep([...sent, own]);
      return payment.send(before);
    };
    try {
      const paid = await sendOnce({ ...payment, send }, isCheckingLostReply);
      forgetAfter(TOLD_MS);
      return paid;
    } catch (failure) {
      // After `notConfirmed`, it is not known whether this payment went through.
      own.isUnreported = failure === notConfirmed;
      forgetAfter(own.isUnreported ? MEMORY_MS : 0);
      throw failure;
    }
  });
