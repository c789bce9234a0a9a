import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { GooglePayPayment } from './GooglePayPayment';

/** Deposits with the token that Google Pay gives on its page in the browser. */
export default function GooglePayScreen() {
  const { amount, force, ...aim } = useParams<'GooglePayScreen'>();
  const payment = usePayment({ aim, amount, force }, (options) => new GooglePayPayment(options));
  return <DepositFrame payment={payment} title={translate('DEPOSIT.TITLE')} />;
}
