import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { GooglePayPayment } from './GooglePayPayment';

/** Deposits with the token that Google Pay gives on its page in the browser. */
export default function GooglePayScreen() {
  const { amount, force, ...aim } = useParams<'GooglePayScreen'>();
  const { dark } = useThemeStyles();
  const payment = usePayment(
    (showEnd) => new GooglePayPayment(amount, force, dark, { aim, amount, showEnd }),
  );
  return <DepositFrame payment={payment} title="Deposit" />;
}
