import { useParams } from '@/ui/navigation/routes';
import { PaymentAccountFrame } from '../PaymentAccountFrame';
import { AccountDocuments } from './AccountDocuments';

/** A payout account, and the documents that prove it. */
export default function PaymentAccountDetails() {
  const { id } = useParams<'PaymentAccountDetails'>().account;
  return (
    <PaymentAccountFrame id={id}>
      {(account) => <AccountDocuments account={account} />}
    </PaymentAccountFrame>
  );
}
