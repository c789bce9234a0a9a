import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { logged } from '@/core/log';
import { userConfirms } from '@/ui/confirm';

/** Asks whether to repeat a payment that went through without the user having been told. */
export const askToPayAgain = () =>
  userConfirms({
    title: 'Pay once more?',
    text: 'You made the same payment a few minutes ago, and it went through.',
    yes: 'Pay once more',
    no: "Don't pay again",
  });

const readPending = async () => (await Billing.checkDoubleTransaction()).exists;

/**
 * Calls `pay`, but asks the user first while an earlier deposit is still pending: `isForced` is
 * true when the user has agreed to a second one. Nothing is paid once the user has left the screen.
 */
export async function guardDoubleCharge(
  isStillHere: () => boolean,
  pay: (isForced: boolean) => unknown,
) {
  const isPending = await readPending().catch(logged('Look for a pending deposit'));
  if (!isStillHere()) return;
  if (!isPending) return void (await pay(false));
  const isWanted = await userConfirms({
    title: 'Defence from double charge',
    text: 'Be aware, you already have a pending transaction that might take a few minutes. Do you want to proceed with one more transaction?',
    yes: 'Proceed anyway',
    no: 'Wait a minute',
  });
  if (!isWanted) return;
  try {
    // The first deposit may have ended while the question was open.
    const isStillPending = await readPending();
    if (!isStillHere()) return;
    if (isStillPending) await pay(true);
    else
      showFlash('Your first payment has ended. Look at your balance before you pay again', 'info');
  } catch (failure) {
    handleError(failure);
  }
}
