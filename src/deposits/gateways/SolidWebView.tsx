import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { DepositFrame } from '../road/DepositFrame';
import { useRoad } from '../road/useRoad';
import { SolidRoad } from './SolidRoad';
import { solidRules } from './solidRules';

/** Takes a saved or a new card through the gateway "solid". */
export default function SolidWebView() {
  const deposit = useParams<'SolidWebViewScreen'>();
  const { data, amount, force } = deposit;
  const { dark } = useThemeStyles();
  const road = useRoad(
    (showEnd) => new SolidRoad(solidRules.card, force, dark, { aim: deposit, amount, showEnd }),
  );
  return (
    <DepositFrame road={road}>
      <ListGatewayAccounts
        type="solid"
        amount={amount}
        addCard={() => road.payWithNewCard(data)}
        proceed={(card) => road.pay(data, card)}
      />
    </DepositFrame>
  );
}
