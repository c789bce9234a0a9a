import { useParams } from '@/ui/navigation/routes';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { SolidPayment } from './SolidPayment';
import { solidRules } from './solidRules';

/** Takes a saved or a new card through the gateway "solid". */
export default function SolidWebView() {
  const { data, amount, force, ...aim } = useParams<'SolidWebViewScreen'>();
  const payment = usePayment(
    { aim, amount, force },
    (options) => new SolidPayment(solidRules.card, options),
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
