import { FileUpload } from '../files/FileUpload';
import type { PickedFile } from '../files/pickedFile';
import type { ChatMessage } from '../records/chat';
import type { OrderFile } from '../records/file';
import { canSend } from './canSend';
import { type ChatScreenAction, newChatState } from './ChatState';
import { reducer } from './reducer';
import { sendCommand } from './sendCommand';
import type { ShownMessage } from './ShownMessage';
import { toShownMessages } from './toShownMessages';

const user = { id: 1 };
const message = (fields: Partial<ChatMessage>): ChatMessage => ({
  id: 10,
  text: 'Hello',
  theme: 'DEFAULT',
  create_date: '2026-05-14T10:00:00Z',
  user: { id: 2, nickname: 'Dr. Osei', role: 'Writer', avatar: null },
  info: [],
  ...fields,
});
const after = (...actions: ChatScreenAction[]) => actions.reduce(reducer, newChatState);
const mine: ShownMessage = { _id: 'mine', text: 'Hi', createdAt: '', is_pending: true };
const taken = (fields: Partial<ChatMessage>): ChatScreenAction => ({
  type: 'ON_NEW_MESSAGE',
  payload: { message: message(fields), user },
});

it.each([
  [
    'read by the other side',
    { info: [{ status: 'READ', reader: { id: 2 } }] },
    { sent: false, received: true, is_new: false },
  ],
  [
    'new to the user',
    { info: [{ status: 'DELIVERED', reader: { id: 1 } }] },
    { sent: true, received: false, is_new: true },
  ],
  ['removed', { removed: { by_admin: true } }, { text: 'This message was removed' }],
  [
    'of the system',
    { user: { id: 0, nickname: '', role: 'System', avatar: null } },
    { system: true, user: undefined },
  ],
  [
    'answering files',
    { reply_message: { ...message({}), text: ' ' } },
    { replyMessage: { text: 'File(s) attached to order.' } },
  ],
  ['sent with files alone', { text: null }, { text: '' }],
  ['sent without files', { files: null }, { files: [] }],
  [
    'answering one without a text',
    { reply_message: { ...message({}), text: null } },
    { replyMessage: { text: 'File(s) attached to order.' } },
  ],
  ['read by a deleted account', { info: [{ status: 'READ', reader: null }] }, { received: true }],
] satisfies [string, Partial<ChatMessage>, object][])(
  'shows a message that is %s',
  (_what, fields, seen) => {
    expect(toShownMessages([message(fields)], user)[0]).toMatchObject(seen);
  },
);

it('updates an own message in place with what the server says of it', () => {
  const { messages } = after(
    { type: 'SEND_MESSAGE', payload: mine },
    { type: 'SET_OVERDUE', payload: { msg: 'mine', value: true } },
    taken({ id: 12, front_id: 'mine', text: 'Hi' }),
    taken({ id: 12, removed: { by_admin: true } }),
    { type: 'SET_OVERDUE', payload: { msg: 'mine', value: true } },
  );
  expect(messages).toHaveLength(1);
  expect(messages[0]).toMatchObject({
    _id: 'mine',
    id: 12,
    is_pending: false,
    showError: false,
    text: 'This message was removed',
  });
});

it('shows messages that cross in the order in which the server got them', () => {
  const next: ShownMessage = { ...mine, _id: 'next' };
  const { messages } = after(
    { type: 'SEND_MESSAGE', payload: mine },
    { type: 'SEND_MESSAGE', payload: next },
    taken({ id: 11 }),
    taken({ id: 12, front_id: 'mine' }),
    taken({ id: 13 }),
    taken({ id: 14, front_id: 'next' }),
  );
  expect(messages.map(({ id }) => id)).toEqual([14, 13, 12, 11]);
});

it('leaves no gap behind a message that arrived long before it was looked for', () => {
  const page = { messages: toShownMessages([message({ id: 90 })], user), hasMoreMessages: true };
  const { messages } = after(
    { type: 'SEND_MESSAGE', payload: mine },
    taken({ id: 12, front_id: 'mine' }),
    { type: 'LOAD_MESSAGES', payload: page },
  );
  expect(messages.map(({ id }) => id)).toEqual([90]);
});

it('shows a removed message as removed also where it is quoted', () => {
  const { messages } = after(
    taken({ id: 12, reply_message: message({ id: 11, text: 'Call me' }) }),
    {
      type: 'ON_CHANGED_MESSAGE',
      payload: { message: message({ id: 11, removed: { by_admin: true } }), user },
    },
  );
  expect(messages).toMatchObject([
    { id: 12, text: 'Hello', replyMessage: { text: 'This message was removed' } },
  ]);
});

it('never takes two messages without a client id for the same', () => {
  expect(
    after(taken({ id: 1, front_id: null }), taken({ id: 2, front_id: null })).messages,
  ).toHaveLength(2);
});

describe('attachments', () => {
  const picked = (front_id: string) => ({ front_id, filename: 'a.pdf' }) as PickedFile;
  const upload = new FileUpload(picked('up'), {} as never);
  const old = (id: number, file_type: OrderFile['file_type']) =>
    ({ id, file_type, existed_file: true }) as unknown as OrderFile;

  it('are named by their own id, and hold a message back until all have arrived', () => {
    const held = after(
      { type: 'LOAD_MESSAGES', payload: { messages: [], hasMoreMessages: false } },
      { type: 'ADD_FILES', payload: [old(5, 'CUSTOMER_FILE')] },
      { type: 'ADD_FILES', payload: [upload, picked('other')] },
      { type: 'DELETE_FILES', payload: 'other' },
      { type: 'SET_TEXT', payload: 'With a file' },
    );
    expect(held.files).toEqual([upload, expect.objectContaining({ id: 5 })]);
    expect(canSend(held)).toBe(false);
    upload.answer({ event: 'file_upload_success', file: { id: 7 } as OrderFile });
    expect(canSend(held)).toBe(true);
  });

  it('are sent in the field that names their place on the server', () => {
    const files = [old(1, 'CUSTOMER_FILE'), old(2, 'EXECUTOR_FILE'), { id: 3 } as OrderFile];
    expect(sendCommand(9, { ...mine, files })).toMatchObject({
      files_ids: [3],
      customer_files_ids: [1],
      executor_files_ids: [2],
    });
  });
});
