import { useEffect, useEffectEvent } from 'react';
import { useUser } from '@/core/contexts/user';
import { ErrorHandler } from '@/core/failures/errorHandler';
import { ChatTypes } from '@/core/live/socketNames';
import { translate } from '@/core/texts';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { useTitle } from '@/ui/navigation/useTitle';

/** Names the screen by the chat's order; an interview has none. */
export function useChatTitle(orderId?: number | null) {
  const { isApplicant } = useUser();
  const { applicant, chat } = useParams<'Chat'>();
  // Writers can still open the chat of their interview.
  const isInterview = isApplicant || applicant || chat.chat_type === ChatTypes.APPLICATION;
  const order = orderId ? `${translate('CHAT_HEADER.ORDER')} #${orderId}` : undefined;
  useTitle(isInterview ? translate('CHAT_GENERAL.INTERVIEW') : order);
}

/** Whether the user may not enter a chat: a suspended customer is sent back and told why. */
export function useShutOut() {
  const leave = useLeave();
  const { user, isCustomer } = useUser();
  const isShut = isCustomer && user?.state === 'suspended';
  const sendBack = useEffectEvent(() => {
    leave();
    ErrorHandler.showSuspendAlert();
  });
  useEffect(() => {
    if (isShut) sendBack();
  }, [isShut]);
  return isShut;
}
