import type { ChatListItem } from '@/core/records/chat';
import { draftText, lastMessage } from './lastMessage';

const words = (length: number) => 'ab'.repeat(length).slice(0, length);

test.each<[string, Partial<ChatListItem>, string]>([
  ['a text that just fits', { last_message: words(45) }, words(45)],
  ['a longer one', { last_message: words(46) }, `${words(44)}...`],
  ['one that is cut at a blank', { last_message: `${words(43)} ${words(9)}` }, `${words(43)}...`],
  ['one with a pause', { last_message: 'Well \n\n ... maybe' }, 'Well... maybe'],
  ['files alone', { last_message: ' ', last_message_files_num: 3 }, 'Added 3 file(s) to the order'],
  ['nothing yet', { last_message: '', last_message_files_num: 0 }, 'Send a message...'],
  ['several chats', { last_message: '', last_message_files_num: 3, bids: [] }, ''],
])('a row tells of %s', (_, row, text) => {
  expect(lastMessage(row as ChatListItem)).toBe(text);
});

test('an unsent text of several lines becomes one', () => {
  expect(draftText('  Dear writer,\n\nplease\nadd \t two sources ')).toBe(
    'Dear writer, please add two sources',
  );
});
