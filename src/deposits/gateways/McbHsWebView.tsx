import { useParams } from '@/ui/navigation/routes';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { McbTokenPayment } from './McbTokenPayment';

/** Takes a saved or a new card through the gateway "mcb_token". */
export default function McbHsWebView() {
  const { data, amount, force, ...aim } = useParams<'McbHsViewScreen'>();
  const payment = usePayment(
    { aim, amount, force },
    (options) => new McbTokenPayment(data, options),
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
