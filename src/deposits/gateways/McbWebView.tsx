import { useParams } from '@/ui/navigation/routes';
import { DepositFrame } from '../road/DepositFrame';
import { useRoad } from '../road/useRoad';
import { McbRoad } from './McbRoad';

/** Takes a card on the checkout page of the gateway "mcb". */
export default function McbWebView() {
  const { data, amount, ...aim } = useParams<'McbWebViewScreen'>();
  const road = useRoad((showEnd) => new McbRoad(data, { aim, amount, showEnd }));
  return <DepositFrame road={road} />;
}
