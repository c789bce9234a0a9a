import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { DepositFrame } from '../road/DepositFrame';
import { useRoad } from '../road/useRoad';
import { McbTokenRoad } from './McbTokenRoad';

/** Takes a saved or a new card through the gateway "mcb_token". */
export default function McbHsWebView() {
  const deposit = useParams<'McbHsViewScreen'>();
  const { amount } = deposit;
  const { dark } = useThemeStyles();
  const road = useRoad(
    (showEnd) => new McbTokenRoad(deposit, dark, { aim: deposit, amount, showEnd }),
  );
  return (
    <DepositFrame road={road}>
      <ListGatewayAccounts
        type="mcb_token"
        amount={amount}
        addCard={() => road.payWithNewCard()}
        proceed={(card) => road.pay(card)}
      />
    </DepositFrame>
  );
}
