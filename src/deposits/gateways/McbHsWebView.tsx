import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { McbTokenPayment } from './McbTokenPayment';

/** Takes a saved or a new card through the gateway "mcb_token". */
export default function McbHsWebView() {
  const deposit = useParams<'McbHsViewScreen'>();
  const { amount } = deposit;
  const { dark } = useThemeStyles();
  const payment = usePayment(
    (showEnd) => new McbTokenPayment(deposit, dark, { aim: deposit, amount, showEnd }),
  );
  return (
    <DepositFrame payment={payment}>
      <ListGatewayAccounts
        type="mcb_token"
        amount={amount}
        addCard={() => payment.payWithNewCard()}
        proceed={(card) => payment.pay(card)}
      />
    </DepositFrame>
  );
}
