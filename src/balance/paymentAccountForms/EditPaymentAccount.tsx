import { useParams } from '@/ui/navigation/routes';
import { PaymentAccountFrame } from '../PaymentAccountFrame';
import { FormOfKind } from './FormOfKind';

/** Changes the billing information of a payout account; each kind has a route of its own. */
export default function EditPaymentAccount() {
  const { id } = useParams<'BankCardInfo'>().account;
  return (
    <PaymentAccountFrame id={id}>
      {(account) => <FormOfKind task={{ account }} />}
    </PaymentAccountFrame>
  );
}
