import type { ValueSubject } from '../live/subject';
import { Storage } from '../storage';
import type { ChatState } from './ChatState';
import type { ShownMessage } from './ShownMessage';

const keyOf = (chatId: number) => `unsent-${chatId}`;

/** What the user sent on earlier visits and the server has not confirmed, newest first. */
export async function readUnsent(chatId: number): Promise<ShownMessage[]> {
  try {
    const stored: unknown = JSON.parse((await Storage.getData(keyOf(chatId))) || '[]');
    return Array.isArray(stored) ? (stored as ShownMessage[]) : [];
  } catch {
    return [];
  }
}

/** Keeps what is unconfirmed on the phone, in case the user leaves before it gets through. */
export function keepUnsent(chatId: number, state: ValueSubject<ChatState>) {
  let messages = state.value.messages;
  let kept: string | undefined;
  return state.subscribe((next) => {
    if (next.messages === messages) return;
    messages = next.messages;
    const unsent = messages.filter(({ is_pending }) => is_pending);
    const text = unsent.length > 0 ? JSON.stringify(unsent) : '';
    if (text === kept) return;
    kept = text;
    if (text) void Storage.storeData(keyOf(chatId), text);
    else void Storage.removeData(keyOf(chatId));
  });
}
