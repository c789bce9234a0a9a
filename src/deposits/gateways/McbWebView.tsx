import { useParams } from '@/ui/navigation/routes';
import { DepositFrame } from '../payment/DepositFrame';
import { usePayment } from '../payment/usePayment';
import { McbPayment } from './McbPayment';

/** Takes a card on the checkout page of the gateway "mcb". */
export default function McbWebView() {
  const { data, amount, ...aim } = useParams<'McbWebViewScreen'>();
  const payment = usePayment({ aim, amount }, (options) => new McbPayment(data, options));
  return <DepositFrame payment={payment} />;
}
