import type { ExistingFile } from '../files/listedFile';
import type { OrderFile } from '../records/file';
import type { ChatCommand } from './ChatSocketService';
import type { ShownMessage } from './ShownMessage';

const isExisting = (file: OrderFile): file is ExistingFile => 'existed_file' in file;

/** The command that sends a message. The client's id keeps the server from storing it twice. */
export function sendCommand(chat: number, message: ShownMessage): ChatCommand {
  const { _id, text, files = [], replyMessage } = message;
  const idsOf = (isMeant: (file: OrderFile) => boolean) => {
    const ids = files.filter(isMeant).map(({ id }) => id);
    return ids.length > 0 ? ids : undefined;
  };
  const isWriters = ({ file_type }: OrderFile) => file_type === 'EXECUTOR_FILE';
  return {
    chat,
    command: 'send',
    front_id: String(_id),
    text,
    files_ids: idsOf((file) => !isExisting(file)),
    customer_files_ids: idsOf((file) => isExisting(file) && !isWriters(file)),
    executor_files_ids: idsOf((file) => isExisting(file) && isWriters(file)),
    reply_message_id: replyMessage?.id,
  };
}
