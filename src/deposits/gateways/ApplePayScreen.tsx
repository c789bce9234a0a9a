import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { ApplePayPayment } from './ApplePayPayment';

/** Deposits with the token that Apple's sheet has given. */
export default function ApplePayScreen() {
  const { applePayData, amount, force, ...aim } = useParams<'ApplePayScreen'>();
  const payment = usePayment(
    { aim, amount, force },
    (options) => new ApplePayPayment(applePayData, options),
  );
  return <DepositFrame payment={payment} title={translate('DEPOSIT.TITLE')} />;
}
