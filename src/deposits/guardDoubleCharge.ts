import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { logged } from '@/core/log';
import { isConfirmed } from '@/ui/confirm';

/** Asks whoever pays the same again without having been told that it went through. */
export const isWantedAgain = () =>
  isConfirmed({
    title: 'Pay once more?',
    text: 'You made the same payment a few minutes ago, and it went through.',
    yes: 'Pay once more',
    no: "Don't pay again",
  });

const readPending = async () => (await Billing.checkDoubleTransaction()).exists;

/**
 * Nobody is to pay twice because the first payment takes its time: while one is pending, the user is
 * asked. `pay` hears whether that was so. Whoever has left the screen by then pays nothing.
 */
export async function guardDoubleCharge(
  isStillHere: () => boolean,
  pay: (isAnother: boolean) => unknown,
) {
  const isPending = await readPending().catch(logged('Look for a pending deposit'));
  if (!isStillHere()) return;
  if (!isPending) return void (await pay(false));
  const isWanted = await isConfirmed({
    title: 'Defence from double charge',
    text: 'Be aware, you already have a pending transaction that might take a few minutes. Do you want to proceed with one more transaction?',
    yes: 'Proceed anyway',
    no: 'Wait a minute',
  });
  if (!isWanted) return;
  try {
    // The money may have come in while the question stood there.
    const isStillPending = await readPending();
    if (!isStillHere()) return;
    if (isStillPending) await pay(true);
    else
      showFlash('Your first payment has ended. Look at your balance before you pay again', 'info');
  } catch (failure) {
    handleError(failure);
  }
}
