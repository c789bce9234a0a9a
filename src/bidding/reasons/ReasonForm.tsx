import { useState } from 'react';
import { later } from '@/core/later';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import type { ButtonColor } from '@/ui/button/buttonLook';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FormCard } from '@/ui/forms/FormCard';
import { validate } from '@/ui/forms/validate';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useLeave } from '@/ui/navigation/useLeave';
import { PageFoot } from '@/ui/PageFoot';
import { CommentField } from '@/ui/reasons/CommentField';
import { ReasonField, type ReasonFieldTexts } from '@/ui/reasons/ReasonField';
import type { ReasonOption, ReasonReceiver } from '@/ui/reasons/reasonList';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { useCloseWhenOver } from '../useCloseWhenOver';

interface ReasonFormProps extends ReasonFieldTexts {
  type: ReasonReceiver['type'];
  read: () => Promise<ReasonOption[]>;
  /** The allowed length of a reason's comment, which is required if it has a `min`. */
  commentOf: (reason: ReasonOption['value']) => { min?: number; max: number } | undefined;
  /** Whether choosing a reason begins a new comment. */
  forgetsComment: (chosen: ReasonOption['value'], before: ReasonOption['value']) => boolean;
  button: string;
  color: ButtonColor;
  orderId: number;
  send: (reason: ReasonOption['value'], comment: string) => Promise<unknown>;
  /** Whether the order shows that the request was done, in case its reply is lost. */
  isDone: (order: Order) => boolean;
  /** Tells the other screens, right before this one closes. */
  sent: () => void;
  closeDelayMs?: number;
}

/** The form for an action on an order that needs a reason, such as reporting it as spam. */
export function ReasonForm(props: ReasonFormProps) {
  const { type, commentOf, forgetsComment, button, color, sent, closeDelayMs = 0 } = props;
  const { orderId, send, isDone } = props;
  const leave = useLeave();
  const closeWhenOver = useCloseWhenOver(orderId);
  const { baseStyles } = useThemeStyles();
  const { isBusy, run } = useWork();
  const [isSent, setSent] = useState(false);
  const [reason, setReason] = useState<ReasonOption['value']>('');
  const [comment, setComment] = useState('');

  const wanted = commentOf(reason);
  const isCommentValid =
    !wanted?.min ||
    validate(comment, { isRequired: true, minLength: wanted.min, maxLength: wanted.max });

  const choose = (chosen: ReasonOption['value']) => {
    if (forgetsComment(chosen, reason)) setComment('');
    setReason(chosen);
  };

  const submit = async () => {
    await changeOrder(orderId, () => send(reason, comment), isDone);
    setSent(true);
    await later(closeDelayMs);
    sent();
    leave();
  };

  return (
    <KeyboardPage style={baseStyles.background}>
      <LoadingOverlay shown={isBusy} quiet={isSent} />
      <FormCard>
        <ReasonField {...props} value={reason} answer={{ type, choose }} />
        {wanted && <CommentField {...wanted} value={comment} changed={setComment} />}
      </FormCard>
      <PageFoot>
        <ReadFirstButton
          size={48}
          color={color}
          txt={button}
          disabled={!reason || !isCommentValid || isSent}
          pressed={() => void run(submit, () => void closeWhenOver(isDone))}
        />
      </PageFoot>
    </KeyboardPage>
  );
}
