import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { ApplePayPayment } from './ApplePayPayment';

/** Deposits with the token that Apple's sheet has given. */
export default function ApplePayScreen() {
  const { applePayData, amount, force, ...aim } = useParams<'ApplePayScreen'>();
  const { dark } = useThemeStyles();
  const payment = usePayment(
    (showEnd) => new ApplePayPayment(applePayData, force, dark, { aim, amount, showEnd }),
  );
  return <DepositFrame payment={payment} title="Deposit" />;
}
