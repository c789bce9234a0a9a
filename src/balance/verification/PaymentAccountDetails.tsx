import { useParams } from '@/ui/navigation/routes';
import { PaymentAccountFrame } from '../PaymentAccountFrame';
import { UnverifiedPaymentAccount } from './UnverifiedPaymentAccount';

/** A payout account, and the documents that prove it. */
export default function PaymentAccountDetails() {
  const { id } = useParams<'PaymentAccountDetails'>().account;
  return (
    <PaymentAccountFrame id={id}>
      {(account) => <UnverifiedPaymentAccount account={account} />}
    </PaymentAccountFrame>
  );
}
