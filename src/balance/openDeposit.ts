import { Auth } from '@/core/auth';
import { ErrorHandler } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { guardDoubleCharge } from '@/deposits/guardDoubleCharge';

/** Opens the screen that adds funds, unless the user has left meanwhile. */
export async function openDeposit(isStillHere: () => boolean) {
  if (Auth.currentUserValue?.state === 'suspended') return ErrorHandler.showSuspendAlert();
  await guardDoubleCharge(isStillHere, (isForced) =>
    navigate('AmountScreen', isForced ? { force: true } : undefined),
  );
}
