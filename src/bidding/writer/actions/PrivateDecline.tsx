import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { ReasonForm } from '../../reasons/ReasonForm';
import { OWN_WORDS } from './ownWords';

const OTHER = 'other';

/** A writer turns a customer's invitation down. */
export default function PrivateDecline() {
  const { order } = useParams<'PrivateDeclineScreen'>();
  return (
    <ReasonForm
      title={translate('END_CONTRACT.REASON_SELECT')}
      placeholder={translate('END_CONTRACT.SELECT_ISSUE')}
      listTitle={translate('END_CONTRACT.ISSUE_TYPE')}
      type="declineBid"
      read={async () => (await Orders.declineTypes()) ?? []}
      commentOf={(reason) => (reason === OTHER ? OWN_WORDS : undefined)}
      forgetsComment={() => true}
      button="Decline invitation"
      color="blue"
      orderId={order.id}
      send={(reason, comment) => Orders.declineBid(order.id, reason, comment || null)}
      isDone={({ invite_state }) => invite_state !== 'OPENED'}
      closeDelayMs={1000}
      sent={() => {
        appEvents.emit('updateOrder', order.id);
        appEvents.emit('orders:AVAILABLE');
      }}
    />
  );
}
