import { CommonActions } from '@react-navigation/native';
import { signedOut } from '@/core/auth/session';
import { Billing } from '@/core/billing';
import { onFrames } from '@/core/live/onFrames';
import { Ws } from '@/core/live/socket';
import { Subject } from '@/core/live/subject';
import { logged } from '@/core/log';
import { navigationRef, topScreenKey } from '@/core/navigation';
import type { DepositOutcome } from '@/core/records/billing';
import { Storage } from '@/core/storage';
import { showAlert } from '@/platform/screen/alert';
import type { DepositEnd } from './params';
import { sendDepositEnded } from './payment/depositTracking';

type Outcome = Partial<DepositOutcome>;

/** A deposit that this phone has made and whose end is still to come. */
interface OwnDeposit {
  id: number;
  /** The gateway's name in analytics. Without one, the deposit is not reported there. */
  gateway?: string;
  /** The user has canceled it or seen it fail. An alert follows only if it is paid after all. */
  isGivenUp?: boolean;
}

const KEY = 'own_deposits';
let own: OwnDeposit[] = [];
signedOut.subscribe(() => (own = []));

function keep(deposits: OwnDeposit[]) {
  own = deposits;
  void Storage.storeData(KEY, JSON.stringify(own));
}

/** From now on the app tells the user and analytics how the deposit ends, also after a restart. */
export const followDeposit = (deposit: OwnDeposit) => keep([...own, deposit]);

export const giveUpDeposit = (id?: number) =>
  keep(own.map((deposit) => (deposit.id === id ? { ...deposit, isGivenUp: true } : deposit)));

export const hasEnded = ({ state }: Outcome) => state === 'success' || state === 'error';

/** Emits every outcome of a deposit that the server reports. Payments in progress listen to it. */
export const depositNews = new Subject<Outcome>();

/**
 * Handles an outcome that the server reports: updates the deposit's status screen, if there is one.
 * When a deposit made on this phone has ended, this is also sent to analytics, and an alert tells
 * the user unless the status screen is in front.
 */
export function handleOutcome(told: Outcome) {
  const outcome = { ...told, id: Number(told.id) };
  const deposit = hasEnded(outcome) ? own.find(({ id }) => id === outcome.id) : undefined;
  if (deposit) keep(own.filter((one) => one !== deposit));
  depositNews.next(outcome);
  const isSeen = showStatus(outcome);
  if (!deposit) return;
  const { gateway, isGivenUp } = deposit;
  sendDepositEnded({ ...outcome, gateway });
  if (!isSeen && !(isGivenUp && outcome.state === 'error')) tell(outcome);
}

/** Passes the outcome to the deposit's status screen. Returns whether that screen is in front. */
function showStatus(data: Outcome) {
  const { routes = [] } = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  const screen = routes.find(
    ({ name, params }) =>
      name === 'DepositStatusScreen' && (params as DepositEnd).transactionId === data.id,
  );
  if (!screen) return false;
  navigationRef.dispatch({ ...CommonActions.setParams({ data }), source: screen.key });
  return screen.key === topScreenKey();
}

function tell({ state, amount, reason = '' }: Outcome) {
  const sum = Billing.inDollars(amount);
  const [title, text] =
    state === 'success'
      ? ['Your payment has come in', `${sum} was added to your balance.`]
      : ['Your payment has failed', `${sum} did not reach your balance. ${reason}`.trim()];
  showAlert(title, text, [{ text: 'Got It' }]);
}

/** Reads which deposits of this phone ended while the stream was lost or the app was closed. */
async function catchUp() {
  if (own.length === 0) return;
  const ended = (await Billing.latest('transactions')).filter(hasEnded);
  ended.filter(({ id }) => own.some((deposit) => deposit.id === id)).forEach(handleOutcome);
}

async function restore() {
  own = JSON.parse((await Storage.getData(KEY)) || '[]') as OwnDeposit[];
  await catchUp();
}

/** Starts to follow the deposits of the signed-in user. Returns the function that stops it. */
export function followDeposits() {
  restore().catch(logged('Read which deposits are open'));
  const ends = [
    onFrames('deposit_callback', handleOutcome),
    Ws.reopened.subscribe(() => void catchUp().catch(logged('Read how deposits ended'))),
  ];
  return () => ends.forEach((end) => end());
}
