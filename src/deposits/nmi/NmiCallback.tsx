import { useValue } from '@/core/live/useValue';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { NmiForm } from './NmiForm';
import { NmiPayment } from './NmiPayment';

/** The second step of a deposit through an NMI gateway: asks for the card's CVC and pays. */
export default function NmiCallback() {
  const second = useParams<'NmiCallback'>();
  const { amount } = second.data;
  const payment = usePayment({ aim: second, amount }, (options) => new NmiPayment(second, options));
  const card = useValue(payment.card);
  return (
    <DepositFrame payment={payment} title={translate('DEPOSIT.TITLE')}>
      {card && <NmiForm selectedCard={card} amount={amount} pay={(proof) => payment.pay(proof)} />}
    </DepositFrame>
  );
}
