import { BackToApplication } from '@/auth/application/BackToApplication';
import { useParams } from '@/ui/navigation/routes';
import { EmptyChat } from '../conversation/EmptyChat';
import { useChatTitle, useShutOut } from '../conversation/useChatTitle';
import { OlderChat } from './OlderChat';

/** The older chat, without replies: bubbles on both sides, and a menu for each message. */
export default function ChatScreen() {
  const params = useParams<'Chat'>();
  const { chat, order_id, applicant, sectionTitle } = params;
  const isShutOut = useShutOut();
  useChatTitle(chat.order_id ?? order_id);

  if (isShutOut) return null;
  return (
    <>
      {applicant && <BackToApplication title={sectionTitle ?? ''} isTight />}
      {chat.chat_id ? (
        <OlderChat key={chat.chat_id} chatId={chat.chat_id} params={params} />
      ) : (
        <EmptyChat isReady />
      )}
    </>
  );
}
