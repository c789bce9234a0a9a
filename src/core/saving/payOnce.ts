import { oncePerSession, signedOut } from '../auth/session';
import { Storage } from '../storage';
import { inTurn, isSought } from './once';
import { type Making, notConfirmed, seek, sendOnce } from './sendOnce';

/** Whoever closes the app and pays the same so much later means it. */
const MEMORY_MS = 5 * 60_000;
/** By then the end of a payment has been told. */
const TOLD_MS = 2000;
const KEY = 'payments';

interface Row {
  id: number;
}

/** A payment as the phone remembers it. */
interface Sent {
  what: string;
  sentAt: number;
  /** What stood in the record before. */
  before: Row[];
  /** Its end was not told: the app was closed before, or the line was silent. */
  isLeft?: boolean;
}

interface Payment<Reply, Found, Listed extends Row> extends Making<Reply, Listed[], Found> {
  /** Tells the same payment from others. */
  what: string;
  find: (now: Listed[], before: Row[]) => Found | undefined;
  /** Asks whether to pay once more what went through without its user being told. */
  isWantedAgain?: (earlier: Found) => Promise<boolean>;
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

/** Takes over what was being paid when the app was closed. */
export const recallPayments = oncePerSession(async () => {
  const stored = JSON.parse((await Storage.getData(KEY)) || '[]') as Sent[];
  sent = stored.map((one) => ({ ...one, isLeft: true }));
  for (const one of sent) setTimeout(() => void forget(one), one.sentAt + MEMORY_MS - Date.now());
});

/**
 * Looks for the same payment whose end was not told. Resolves with it if it went through and is not wanted
 * once more.
 */
export async function paidBefore<Found, Listed extends Row>(
  payment: Payment<unknown, Found, Listed>,
) {
  const { what, read, find, isWantedAgain } = payment;
  const left = sent.find((one) => one.isLeft && one.what === what);
  if (!left) return undefined;
  const { before, sentAt } = left;
  const times = { sentAt, lostAt: sentAt };
  const earlier = await seek(read, (now) => find(now, before), times, isSought);
  if (earlier !== undefined && !(await isWantedAgain?.(earlier))) return earlier;
  await forget(left);
  return undefined;
}

/**
 * Pays `once`, also when the app is closed before the end was told: whoever pays the same again has the
 * first payment looked for, and is asked if it went through.
 */
export const payOnce = <Reply, Found, Listed extends Row>(payment: Payment<Reply, Found, Listed>) =>
  inTurn(async () => {
    const earlier = await paidBefore(payment);
    if (earlier !== undefined) return earlier;
    const own: Sent = { what: payment.what, sentAt: Date.now(), before: [] };
    const forgetAfter = (ms: number) => setTimeout(() => void forget(own), ms);
    const send = async (before: Listed[]) => {
      own.before = before.map(({ id }) => ({ id }));
      await keep([...sent, own]);
      return payment.send(before);
    };
    try {
      const paid = await sendOnce({ ...payment, send }, isSought);
      forgetAfter(TOLD_MS);
      return paid;
    } catch (failure) {
      // Nobody knows the end of this one, either.
      own.isLeft = failure === notConfirmed;
      forgetAfter(own.isLeft ? MEMORY_MS : 0);
      throw failure;
    }
  });
