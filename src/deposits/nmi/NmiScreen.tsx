import { useState } from 'react';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useParams } from '@/ui/navigation/routes';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { aimOf } from '../depositAim';
import { DepositFrame } from '../road/DepositFrame';
import { useReplace, useRoad } from '../road/useRoad';
import { NewCardForm } from './NewCardForm';
import { NewCardRoad } from './NewCardRoad';

/** The card of a deposit through an NMI gateway: a saved one, or a new one that is registered first. */
export default function NmiScreen() {
  const deposit = useParams<'NmiScreen'>();
  const { data, amount, type: gateway } = deposit;
  const [isNew, setNew] = useState(false);
  const replace = useReplace();
  const second = { gateway, data, ...aimOf(deposit) };
  const road = useRoad(
    (showEnd) =>
      new NewCardRoad(deposit, {
        aim: deposit,
        amount,
        showEnd,
        payNext: (url) => replace('NmiCallback', { ...second, url }),
      }),
  );
  const addCard = () => {
    easeOnIOS();
    setNew(true);
  };

  return (
    <DepositFrame road={road}>
      {isNew ? (
        <NewCardForm amount={amount} proceed={(card) => road.register(card)} />
      ) : (
        <ListGatewayAccounts
          type={gateway}
          amount={amount}
          addCard={addCard}
          proceed={(selectedCard) => replace('NmiCallback', { ...second, selectedCard })}
        />
      )}
    </DepositFrame>
  );
}
