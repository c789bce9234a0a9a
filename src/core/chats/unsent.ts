import type { ValueSubject } from '../live/subject';
import { Storage } from '../storage';
import { type ChatState, type Unsent, waitingIn } from './ChatState';
import { quotedText } from './toShownMessages';

const textKey = (chatId: number) => `chat-${chatId}`;
const restKey = (chatId: number) => `unsent-${chatId}`;

export async function readUnsent(chatId: number): Promise<Unsent> {
  const txt = (await Storage.getData(textKey(chatId))) || '';
  const unsent: Unsent = { txt, files: [], messages: [] };
  try {
    return { ...unsent, ...JSON.parse((await Storage.getData(restKey(chatId))) || '{}') };
  } catch {
    return unsent;
  }
}

/** Keeps it on the phone, in case the chat is left or the app is closed. */
export function keepUnsent(chatId: number, state: ValueSubject<ChatState>) {
  const kept = new Map<string, string>();
  const keep = (key: string, text: string) => {
    if (text === (kept.get(key) ?? '')) return;
    kept.set(key, text);
    void (text ? Storage.storeData(key, text) : Storage.removeData(key));
  };
  return state.subscribe((next) => {
    const { txt, replyMessage } = next;
    const messages = waitingIn(next);
    // Uploads are kept by their queue.
    const files = next.files.filter((file) => 'existed_file' in file);
    const isNone = messages.length === 0 && files.length === 0 && !replyMessage;
    keep(textKey(chatId), txt);
    keep(restKey(chatId), isNone ? '' : JSON.stringify({ messages, files, replyMessage }));
  });
}

/** What the user has written in a chat and the server does not have. */
export async function draftOf(chatId: number) {
  const { txt, messages } = await readUnsent(chatId);
  return txt || (messages[0] && quotedText(messages[0].text));
}
