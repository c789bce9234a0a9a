import { useState } from 'react';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useParams } from '@/ui/navigation/routes';
import { ListGatewayAccounts } from '../cards/ListGatewayAccounts';
import { aimOf } from '../depositAim';
import { DepositFrame } from '../payment/DepositFrame';
import { useReplace, usePayment } from '../payment/usePayment';
import { CardRegistration } from './CardRegistration';
import { NewCardForm } from './NewCardForm';

/** The card of a deposit through an NMI gateway: a saved one, or a new one that is registered first. */
export default function NmiScreen() {
  const deposit = useParams<'NmiScreen'>();
  const { data, amount, type: gateway } = deposit;
  const [isNew, setNew] = useState(false);
  const replace = useReplace();
  const second = { gateway, data, ...aimOf(deposit) };
  const payNext = (url: string) => replace('NmiCallback', { ...second, url });
  const payment = usePayment(
    { aim: deposit, amount },
    (options) => new CardRegistration(deposit, payNext, options),
  );
  const addCard = () => {
    easeOnIOS();
    setNew(true);
  };

  return (
    <DepositFrame payment={payment}>
      {isNew ? (
        <NewCardForm amount={amount} proceed={(card) => payment.register(card)} />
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
