import { signedOut } from '@/core/auth/session';
import { Billing } from '@/core/billing';
import { onFrames } from '@/core/live/onFrames';
import { Ws } from '@/core/live/socket';
import { logged } from '@/core/log';
import type { DepositOutcome } from '@/core/records/billing';
import { showAlert } from '@/platform/screen/alert';
import { sendDepositEnded } from './payment/depositEvents';

type Hear = (outcome: Partial<DepositOutcome>) => void;

interface Deposit {
  /** What its user has been told last. */
  told?: Partial<DepositOutcome>;
  isCounted?: boolean;
  /** The screens that wait for it. */
  screens: Set<Hear>;
}

/** The deposits of this session by their numbers. */
const deposits = new Map<number, Deposit>();
signedOut.subscribe(() => deposits.clear());

function depositOf(id: number) {
  const deposit = deposits.get(id) ?? { screens: new Set() };
  deposits.set(id, deposit);
  return deposit;
}

export const hasEnded = ({ state }: Partial<DepositOutcome>) =>
  state === 'success' || state === 'error';

/** Tells a screen how a deposit stands, in place of its user. Returns the way to stop. */
export function hearDeposit(id: number, hear: Hear) {
  const { told, screens } = depositOf(id);
  screens.add(hear);
  if (told) hear(told);
  return () => void screens.delete(hear);
}

/** The user knows this of a deposit, and is told only if it ends in another way. */
export function hasSeen(id: number, outcome: Partial<DepositOutcome>) {
  depositOf(id).told = outcome;
}

/** Analytics count each deposit once, however often the server tells of its end. */
export function countEnd(id: number, outcome: Partial<DepositOutcome>) {
  const deposit = depositOf(id);
  if (!deposit.isCounted) sendDepositEnded(outcome);
  deposit.isCounted = true;
}

function take(outcome: DepositOutcome) {
  const deposit = depositOf(Number(outcome.id));
  const isNews = hasEnded(outcome) && deposit.told?.state !== outcome.state;
  if (isNews) deposit.told = outcome;
  if (deposit.screens.size > 0) deposit.screens.forEach((hear) => hear(outcome));
  else if (isNews) tell(outcome);
}

function tell({ state, amount, reason = '' }: DepositOutcome) {
  const sum = Billing.inDollars(amount);
  const [title, text] =
    state === 'success'
      ? ['Your payment has come in', `${sum} is on your balance.`]
      : ['Your payment has failed', `${sum} did not reach your balance. ${reason}`.trim()];
  showAlert(title, text, [{ text: 'Got It' }]);
}

/** Reads how deposits have ended while the stream was away. */
async function catchUp() {
  const isOpen = (id: number) => !hasEnded(deposits.get(id)?.told ?? {});
  if (![...deposits.keys()].some(isOpen)) return;
  const transactions = await Billing.latest('transactions');
  transactions.filter((row) => deposits.has(row.id) && hasEnded(row)).forEach(take);
}

/**
 * Follows the deposits of the signed-in user: the screen that waits for one hears its end, and
 * otherwise the user does. Returns the way to stop.
 */
export function followDeposits() {
  const ends = [
    onFrames('deposit_callback', (outcome) => {
      // `SolidPayment` counts its own, and only those of a wallet.
      if (hasEnded(outcome) && outcome.gateway !== 'solid') countEnd(Number(outcome.id), outcome);
      take(outcome);
    }),
    Ws.reopened.subscribe(() => void catchUp().catch(logged('Read how deposits ended'))),
  ];
  return () => ends.forEach((end) => end());
}
