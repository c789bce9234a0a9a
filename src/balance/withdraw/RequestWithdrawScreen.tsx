import { Billing } from '@/core/billing';
import { ApiError } from '@/core/http/apiError';
import type { PrimaryPaymentAccount } from '@/core/records/billing';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { BalanceFrame } from '../BalanceFrame';
import { WithdrawForm } from './WithdrawForm';
import { termsOf } from './withdrawTerms';

const changedMeanwhile = new ApiError('refused', {
  message:
    'Your primary payment account or its fees have changed. Please check them before you withdraw',
});

/** Asks for a writer's earnings to be paid to the primary account. */
export default function RequestWithdrawScreen() {
  const account = useRecord(Billing.getPaymentAccountPrimary, { isQuiet: true });

  /** The server pays to the primary account, which another phone may have changed. */
  const checkTerms = async (agreed: PrimaryPaymentAccount) => {
    const latest = await Billing.getPaymentAccountPrimary();
    if (termsOf(latest) === termsOf(agreed)) return;
    account.take(latest);
    throw changedMeanwhile;
  };
  return (
    <RecordFrame of={account} failed="The terms of a withdrawal could not be loaded">
      {(info) => (
        <BalanceFrame>
          {(balance) => (
            <WithdrawForm info={info} balance={balance} checkTerms={() => checkTerms(info)} />
          )}
        </BalanceFrame>
      )}
    </RecordFrame>
  );
}
