import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { DepositFrame } from '../road/DepositFrame';
import { useRoad } from '../road/useRoad';
import { ApplePayRoad } from './ApplePayRoad';

/** Deposits with the token that Apple's sheet has given. */
export default function ApplePayScreen() {
  const { applePayData, amount, force, ...aim } = useParams<'ApplePayScreen'>();
  const { dark } = useThemeStyles();
  const road = useRoad(
    (showEnd) => new ApplePayRoad(applePayData, force, dark, { aim, amount, showEnd }),
  );
  return <DepositFrame road={road} title="Deposit" />;
}
