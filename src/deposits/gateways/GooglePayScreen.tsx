import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { DepositFrame } from '../road/DepositFrame';
import { useRoad } from '../road/useRoad';
import { GooglePayRoad } from './GooglePayRoad';

/** Deposits with the token that Google Pay gives on its page in the browser. */
export default function GooglePayScreen() {
  const { amount, force, ...aim } = useParams<'GooglePayScreen'>();
  const { dark } = useThemeStyles();
  const road = useRoad(
    (showEnd) => new GooglePayRoad(amount, force, dark, { aim, amount, showEnd }),
  );
  return <DepositFrame road={road} title="Deposit" />;
}
