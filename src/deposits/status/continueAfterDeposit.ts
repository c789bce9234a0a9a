import { Billing } from '@/core/billing';
import { showFlash } from '@/core/failures/flash';
import { showFailure } from '@/core/failures/showFailure';
import { navigate, returnTo } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { aimOf } from '../depositAim';
import { missingMoney } from '../missingMoney';
import type { AmountParams, DepositEnd } from '../params';
import { spendDeposit } from '../spendDeposit';
import { tellUnspent } from '../tellUnspent';

/**
 * Goes on with what the money was for, or opens a screen where the missing rest can be deposited.
 * The balance decides, not the outcome on the screen: a pending deposit may have arrived since, and
 * a successful one may have been too small.
 */
export async function continueAfterDeposit(end: DepositEnd) {
  const { type, order, canRetry = true, data: outcome } = end;
  const aim = aimOf({ ...end, order_type: type });
  const isPaid = outcome?.state === 'success';
  let missing: number | undefined;
  try {
    await Profile.getUserBlock();
    missing = await missingMoney(aim);
  } catch (failure) {
    return isPaid ? tellUnspent(aim, failure) : showFailure(failure);
  }
  if (missing === 0) return spendDeposit(aim);
  if (missing === undefined || !(isPaid || canRetry)) return navigate('BalanceScreen');
  if (type !== 'bid' && typeof order === 'object') {
    return returnTo('OrderAddFundsScreen', { order, type });
  }
  if (isPaid) {
    const rest = Billing.inDollars(missing);
    showFlash(`Your balance does not cover it yet: ${rest} is still missing`, 'info');
  }
  const cents = isPaid ? missing : outcome?.amount;
  const amount = cents === undefined ? undefined : Billing.unAmount(cents);
  return returnTo('AmountScreen', { ...aim, type, amount } as AmountParams);
}
