import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { ReasonForm } from '../../reasons/ReasonForm';
import { OWN_WORDS } from './ownWords';

const OTHER = '3';

async function spamReasons() {
  const reasons = (await Orders.getSpamTypes()) ?? [];
  return reasons.map((reason) => ({ ...reason, value: String(reason.id) }));
}

/** A writer reports an order as spam. */
export default function MarkSpam() {
  const { order } = useParams<'MarkSpamScreen'>();
  return (
    <ReasonForm
      title={translate('END_CONTRACT.REASON_SELECT')}
      placeholder={translate('END_CONTRACT.SELECT_ISSUE')}
      listTitle={translate('END_CONTRACT.ISSUE_TYPE')}
      type="declineBid"
      read={spamReasons}
      commentOf={(reason) => (reason === OTHER ? OWN_WORDS : undefined)}
      forgetsComment={(chosen, before) => chosen !== before}
      button="Mark order as spam"
      color="primary"
      orderId={order.id}
      send={(reason, comment) => Orders.markSpam(order.id, String(reason), comment || null)}
      isDone={({ spam_info }) => Boolean(spam_info?.is_spam)}
      closeDelayMs={1000}
      sent={() => {
        appEvents.emit('updateOrder', order.id);
        appEvents.emit('orders:AVAILABLE');
      }}
    />
  );
}
