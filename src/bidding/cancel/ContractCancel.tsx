import { useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FormCard } from '@/ui/forms/FormCard';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { PageFoot } from '@/ui/PageFoot';
import { CommentField } from '@/ui/reasons/CommentField';
import { ReasonField } from '@/ui/reasons/ReasonField';
import type { ReasonOption } from '@/ui/reasons/reasonList';
import { useThemeStyles } from '@/ui/theme';
import { endReasons } from '../reasons/endReasons';
import { useEnding } from './useEnding';

const OTHER = 'OTHER';
const LONGEST = 1000;

/** A customer cancels an order that nobody is hired for, or a writer says why a contract ends. */
export default function ContractCancel() {
  const { order, type } = useParams<'OrderContractCancelScreen'>();
  const isOrder = type === 'order';
  const { baseStyles } = useThemeStyles();
  const { isBusy, end } = useEnding(order, 1);
  const [options, setOptions] = useState<ReasonOption[]>([]);
  const [reason, setReason] = useState<ReasonOption['value']>('');
  const [comment, setComment] = useState('');
  /** The comment was confirmed in its editor. Choosing "Other" requires that again. */
  const [isApplied, setApplied] = useState(false);

  const title = translate(isOrder ? 'ORDER_DETAILS.ORDER_CANCEL' : 'END_CONTRACT.END_CONTRACT');
  useTitle(title);

  const read = async () => {
    const reasons = await endReasons(order.id, 'code');
    setOptions(reasons);
    return reasons;
  };
  const choose = (chosen: ReasonOption['value']) => {
    setReason(chosen);
    if (chosen === OTHER) setApplied(false);
  };

  const cancelOrder = () => {
    const id = options.find(({ value }) => value === reason)?.id;
    if (id === undefined) return;
    void end({
      send: () => Orders.cancelBidOrder(order.id, id, comment).then(() => undefined),
      isDone: ({ status }) => status === 'CANCELED',
      done() {
        void Orders.orderAnalytics('remove_from_cart', null, order, null);
        appEvents.emit('updateOrder', order.id);
        appEvents.emit('orders:OPENED');
        appEvents.emit('getBids', order.id);
      },
    });
  };

  return (
    <KeyboardPage style={baseStyles.background}>
      <LoadingOverlay shown={isBusy} />
      <FormCard>
        <ReasonField
          title={translate('END_CONTRACT.REASON_SELECT')}
          placeholder={translate('END_CONTRACT.SELECT_ISSUE')}
          listTitle={translate('END_CONTRACT.ISSUE_TYPE')}
          read={read}
          value={reason}
          answer={isOrder ? { type: 'declineBid', choose } : { type: 'contract', order }}
        />
        {/* A writer's comment is asked for together with the reason, on the next screen. */}
        {isOrder && (
          <CommentField
            value={comment}
            min={reason === OTHER ? 20 : 50}
            max={LONGEST}
            isInvalid={comment !== '' && !isApplied}
            changed={(text) => {
              setComment(text);
              setApplied(true);
            }}
          />
        )}
      </FormCard>
      <PageFoot>
        <ReadFirstButton
          size={48}
          color="green"
          txt={translate(isOrder ? 'END_CONTRACT.CANCEL_ORDER' : 'END_CONTRACT.END_CONTRACT')}
          disabled={!reason || !isApplied}
          pressed={cancelOrder}
        />
      </PageFoot>
    </KeyboardPage>
  );
}
