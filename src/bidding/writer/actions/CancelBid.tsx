import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { namedReasons } from '../../reasons/namedReasons';
import { ReasonForm } from '../../reasons/ReasonForm';
import { changeOwnBid } from '../changeOwnBid';

const COMMENT = { max: 255 };

/** A writer takes a bid back. */
export default function CancelBid() {
  const { order } = useParams<'CancelBid'>();
  const { bid } = order;
  return (
    <ReasonForm
      title="Please select the reason for bid cancellation:"
      placeholder={translate('END_CONTRACT.REASON')}
      listTitle={translate('END_CONTRACT.REASON')}
      type="reasonSelect"
      read={() => namedReasons(Orders.getBidCanceledTypes)}
      commentOf={() => COMMENT}
      forgetsComment={() => false}
      button={translate('CANCEL_ORDER.CANCEL_BID')}
      color="green"
      orderId={order.id}
      send={async (reason, comment) => {
        if (!bid) return;
        const why = { reason: Number(reason), comment: comment || undefined };
        await changeOwnBid(order.id, () => Orders.cancelBid(bid.id, 'cancel', why));
      }}
      isDone={({ bid: now }) => now?.status === 'CANCELED'}
      sent={() => appEvents.emit('updateOrder', order.id)}
    />
  );
}
