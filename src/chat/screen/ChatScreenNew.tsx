import { useParams } from '@/ui/navigation/routes';
import { EmptyChat } from '../conversation/EmptyChat';
import { useChatTitle, useShutOut } from '../conversation/useChatTitle';
import { OpenChat } from './OpenChat';

/** The chat of an order, of a bid or of an application. */
export default function ChatScreenNew() {
  const params = useParams<'Chat'>();
  const { chat_id, order_id } = params.chat;
  const isShutOut = useShutOut();
  useChatTitle(order_id ?? params.order_id);

  if (isShutOut) return null;
  // An application has a chat once somebody begins the interview.
  if (!chat_id) return <EmptyChat isReady />;
  // The key is needed because a notice may open another chat on this same screen.
  return <OpenChat key={chat_id} chatId={chat_id} params={params} />;
}
