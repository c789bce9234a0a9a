import { oncePerSession, signedOut } from '../auth/session';
import { Storage } from '../storage';
import { inTurn, isSought } from './once';
import { type Making, seek, sendOnce } from './sendOnce';

/** Whoever closes the app and pays the same so much later means it. */
const MEMORY_MS = 5 * 60_000;
/** By then the end of a payment has been told. */
const TOLD_MS = 3000;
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
  /** The app was closed since. */
  isLeft?: boolean;
}

interface Payment<Reply, Found, Listed extends Row> extends Making<Reply, Listed[], Found> {
  /** Tells the same payment from others. */
  what: string;
  find: (now: Listed[], before: Row[]) => Found | undefined;
  /** Asks whether to pay once more what went through before the app was closed. */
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
  const now = Date.now();
  const stored = JSON.parse((await Storage.getData(KEY)) || '[]') as Sent[];
  // The clock may have been put back.
  sent = stored.map((one) => ({ ...one, sentAt: Math.min(one.sentAt, now), isLeft: true }));
  for (const one of sent) setTimeout(() => void forget(one), one.sentAt + MEMORY_MS - now);
});

/**
 * Pays `once`, also when the app is closed before the end was told: whoever pays the same again has the
 * first payment looked for, and is asked if it went through.
 */
export const payOnce = <Reply, Found, Listed extends Row>(payment: Payment<Reply, Found, Listed>) =>
  inTurn(async () => {
    const { what, read, find, isWantedAgain } = payment;
    const left = sent.find((one) => one.isLeft && one.what === what);
    if (left) {
      const { before, sentAt } = left;
      const times = { sentAt, lostAt: sentAt };
      const earlier = await seek(read, (now) => find(now, before), times, isSought);
      if (earlier !== undefined && !(await isWantedAgain?.(earlier))) return earlier;
      await forget(left);
    }
    const own: Sent = { what, sentAt: Date.now(), before: [] };
    const send = async (before: Listed[]) => {
      own.before = before.map(({ id }) => ({ id }));
      await keep([...sent, own]);
      return payment.send(before);
    };
    return sendOnce({ ...payment, send }, isSought).finally(() =>
      setTimeout(() => void forget(own), TOLD_MS),
    );
  });
