import { useStream } from '@/core/live/useStream';
import { useParams } from '@/ui/navigation/routes';
import { DepositFrame } from '../road/DepositFrame';
import { useRoad } from '../road/useRoad';
import { NmiForm } from './NmiForm';
import { NmiRoad } from './NmiRoad';

/** The second step of a deposit through an NMI gateway: what proves the card, and the payment. */
export default function NmiCallback() {
  const second = useParams<'NmiCallback'>();
  const { amount } = second.data;
  const road = useRoad((showEnd) => new NmiRoad(second, { aim: second, amount, showEnd }));
  const card = useStream(road.card);
  return (
    <DepositFrame road={road} title="Deposit">
      {card && <NmiForm selectedCard={card} amount={amount} pay={(proof) => road.pay(proof)} />}
    </DepositFrame>
  );
}
