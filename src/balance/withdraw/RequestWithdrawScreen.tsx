import { Billing } from '@/core/billing';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';
import { WithdrawForm } from './WithdrawForm';

/** Asks for a writer's earnings to be paid to the primary account. */
export default function RequestWithdrawScreen() {
  const account = useRecord(Billing.getPaymentAccountPrimary, { isQuiet: true });
  return (
    <RecordFrame of={account} failed="The terms of a withdrawal could not be loaded">
      {(info) => <WithdrawForm info={info} />}
    </RecordFrame>
  );
}
