import { Billing } from '@/core/billing';
import { confirm } from '@/ui/confirm';

/**
 * Nobody is to pay twice because the first payment takes its time: while one is pending, the user is
 * asked. `pay` hears whether that was so. Whoever has left the screen by then pays nothing.
 */
export async function guardDoubleCharge(
  isStillHere: () => boolean,
  pay: (isAnother: boolean) => unknown,
) {
  const pending = await Billing.checkDoubleTransaction().catch(() => undefined);
  if (!isStillHere()) return;
  if (!pending?.exists) return pay(false);
  return confirm(
    {
      title: 'Defence from double charge',
      text: 'Be aware, you already have a pending transaction that might take a few minutes. Do you want to proceed with one more transaction?',
      yes: 'Proceed anyway',
      no: 'Wait a minute',
    },
    // The money may have come in while the question stood there.
    () => (isStillHere() ? pay(true) : undefined),
  );
}
