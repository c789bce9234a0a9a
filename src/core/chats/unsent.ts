import { FileUpload } from '../files/FileUpload';
import { FileUploaderService } from '../files/FileUploaderService';
import type { ExistingFile, ListedFile } from '../files/listedFile';
import type { ValueSubject } from '../live/subject';
import { Storage } from '../storage';
import { type ChatState, type Unsent, waitingIn } from './ChatState';
import { quotedText } from './toShownMessages';

const textKey = (chatId: number) => `chat-${chatId}`;
const restKey = (chatId: number) => `unsent-${chatId}`;

/** Of an upload, the picked file and its target are stored. */
type KeptFile = ExistingFile | Pick<FileUpload, 'file' | 'target'>;
type KeptUnsent = Omit<Unsent, 'files'> & { files: KeptFile[] };

export async function readUnsent(chatId: number): Promise<KeptUnsent> {
  const txt = (await Storage.getData(textKey(chatId))) || '';
  const unsent: KeptUnsent = { txt, files: [], messages: [] };
  try {
    return { ...unsent, ...JSON.parse((await Storage.getData(restKey(chatId))) || '{}') };
  } catch {
    return unsent;
  }
}

/**
 * Attaches a stored file again. Its upload goes on or, after a restart, begins again, unless the
 * server has the file already.
 */
export function attachAgain(kept: KeptFile) {
  if (!('target' in kept)) return kept;
  const { file, target } = kept;
  const known = FileUploaderService.queue.value.find(
    (item) => item.file.front_id === file.front_id,
  );
  return known ?? FileUploaderService.uploadNow([{ ...file, mayBeStored: true }], target)[0]!;
}

function toKeep(attached: ListedFile) {
  if (!(attached instanceof FileUpload)) return attached;
  const { file, target } = attached;
  // A browser's files don't outlast their page.
  return { file: { ...file, blob: undefined }, target };
}

/** Stores on the phone what is unsent, in case the chat is left or the app is closed. */
export function keepUnsent(chatId: number, state: ValueSubject<ChatState>) {
  const kept = new Map<string, string>();
  const keep = (key: string, text: string) => {
    if (text === (kept.get(key) ?? '')) return;
    kept.set(key, text);
    void (text ? Storage.storeData(key, text) : Storage.removeData(key));
  };
  return state.subscribe((next) => {
    const { txt, replyMessage } = next;
    const files = next.files.map(toKeep);
    const messages = waitingIn(next);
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
