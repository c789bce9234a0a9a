import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { SolidPayment } from './SolidPayment';
import { solidRules } from './solidRules';

/** Takes a saved or a new card through the gateway "solid". */
export default function SolidWebView() {
  const deposit = useParams<'SolidWebViewScreen'>();
  const { data, amount, force } = deposit;
  const { dark } = useThemeStyles();
  const payment = usePayment(
    (showEnd) => new SolidPayment(solidRules.card, force, dark, { aim: deposit, amount, showEnd }),
  );
  return (
    <DepositFrame payment={payment}>
      <ListGatewayAccounts
        type="solid"
        amount={amount}
        addCard={() => payment.payWithNewCard(data)}
        proceed={(card) => payment.pay(data, card)}
      />
    </DepositFrame>
  );
}
