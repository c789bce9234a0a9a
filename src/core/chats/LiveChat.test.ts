import { moderateLock, say as sayTo } from '../../../backend/chats/messages';
import { CUSTOMER_ID, WRITER_ID } from '../../../backend/records/people';
import { RUNNING } from '../../../backend/records/seededOrders';
import { apiClient } from '../../../backend/server/apiClient';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import { signedOut } from '../auth/session';
import type * as UploaderModule from '../files/FileUploaderService';
import type { ExistingFile } from '../files/listedFile';
import { uploadTargets } from '../files/uploadTarget';
import type * as ProfileModule from '../profile';
import type { OrderFile } from '../records/file';
import { Storage } from '../storage';
import type * as CanSendModule from './canSend';
import type * as LiveChatModule from './LiveChat';
import type * as ChatsModule from '.';

const CHAT = 62_001;
/** Timers that stay real. The pings follow the test's clock. */
const REAL = [
  'nextTick',
  'setImmediate',
  'setTimeout',
  'queueMicrotask',
  'performance',
  'Date',
] as const;

const backend = testBackend();
let liveChat: typeof LiveChatModule.liveChat;
let chat: LiveChatModule.LiveChat;
let leave = () => {};
let lookAway = () => {};

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  ({ liveChat } = require('./LiveChat'));
});

const stored = () => backend.state.chats.find(({ id }) => id === CHAT)!;
const shown = () => chat.state.value.messages;
const texts = () => shown().map(({ text }) => text);
const isIn = () => backend.chatSockets.openChatOf(CUSTOMER_ID) === CHAT;

function say(text: string) {
  chat.write(text);
  chat.send();
  return shown()[0]!;
}

beforeEach(async () => {
  backend.reset();
  await Storage.clear();
  const { Auth } = require('../auth') as typeof AuthModule;
  const { Profile } = require('../profile') as typeof ProfileModule;
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  await Profile.getUserBlock();
  jest.useFakeTimers({ doNotFake: [...REAL] });
  chat = liveChat(CHAT);
  leave = chat.open();
  lookAway = chat.watch();
  await until(() => chat.state.value.isReady);
});
afterEach(() => {
  signedOut.next();
  jest.useRealTimers();
});

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 30));

/** Five seconds pass, and with them a ping. */
async function beat() {
  jest.advanceTimersByTime(5000);
  await aMoment();
}

async function comeBack() {
  for (let beats = 0; beats < 6 && !isIn(); beats += 1) await beat();
  expect(isIn()).toBe(true);
}

it('pages through the history without a gap, also while the newest messages are read again', async () => {
  expect(shown()).toHaveLength(30);
  const first = stored().messages[0]!;
  const older = Array.from({ length: 60 }, (_, at) => ({ ...first, id: at + 1, text: `${at}` }));
  stored().messages.unshift(...older);
  const answer = backend.faults.hold({ path: /\/messages\/$/ });
  const reading = chat.readNewest();
  for (let page = 2; page <= 3; page += 1) {
    expect(chat.state.value.loadEarlier).toBe(true);
    await chat.loadEarlier();
  }
  answer();
  await reading;
  expect(texts().reverse()).toEqual(stored().messages.map(({ text }) => text));
  expect(chat.state.value.loadEarlier).toBe(false);
});

it('tells both sides what the other does', async () => {
  const writer = await apiClient(backend, backend.accounts.writer);
  const line = await writer.join(CHAT);
  const mine = say('Is the outline ready?');
  expect(mine).toMatchObject({ is_pending: true, received: false });
  await until(() => shown()[0]?.id !== undefined);
  expect(shown()[0]).toMatchObject({ _id: mine._id, is_pending: false, sent: true });
  expect(line.frames).toContainEqual(expect.objectContaining({ nickname: 'emma_clarke' }));

  line.send({ command: 'last_seen_message', message_id: shown()[0]!.id });
  await until(() => shown()[0]?.received === true);
  line.send({ command: 'typing' });
  await until(() => chat.state.value.isTypingNickname === 'Dr. Osei');
  line.send({ command: 'send', front_id: 'writer-1', text: 'Tonight.' });
  await until(() => texts()[0] === 'Tonight.');
  await until(() => stored().messages.at(-1)?.readBy.length === 1);
  writer.close();
});

it('counts as read only what the user can see', async () => {
  lookAway();
  const message = sayTo(backend, stored(), { senderId: WRITER_ID, text: 'Are you there?' });
  await until(() => texts()[0] === message.text);
  await aMoment();
  expect(message.readBy).toEqual([]);
  chat.watch();
  await until(() => message.readBy.includes(CUSTOMER_ID));
});

async function cut() {
  backend.chatSockets.drop(CUSTOMER_ID);
  await until(() => !isIn());
}
const twoBeats = async () => {
  await beat();
  await beat();
};

it.each([
  ['when the line is away', cut, aMoment],
  ['when it is lost on its way', async () => backend.chatSockets.deafen(true), cut],
  ['when its answer is lost', async () => backend.chatSockets.silence(true), cut],
  ['when the line is dead without a word', async () => backend.chatSockets.deafen(true), twoBeats],
])('a message arrives once and is shown once %s', async (_when, spoil, lose) => {
  const before = stored().messages.length;
  await spoil();
  say('One');
  say('Two');
  await aMoment();
  await lose();
  backend.chatSockets.deafen(false);
  backend.chatSockets.silence(false);
  await comeBack();
  await until(() => shown().every(({ is_pending }) => !is_pending));
  expect(
    stored()
      .messages.slice(before)
      .map(({ text }) => text),
  ).toEqual(['One', 'Two']);
  expect(texts().slice(0, 2)).toEqual(['Two', 'One']);
  expect(shown()).toHaveLength(32);
});

it('is back soon after the line was lost, whenever the next ping is due', async () => {
  await cut();
  await until(isIn);
});

it('reads what was said while the line was away, and keeps the place of who reads further up', async () => {
  await chat.loadEarlier();
  const before = shown();
  await cut();
  const writer = await apiClient(backend, backend.accounts.writer);
  const line = await writer.join(CHAT);
  line.send({ command: 'send', front_id: 'writer-1', text: 'Are you there?' });
  await until(() => stored().messages.at(-1)?.text === 'Are you there?');
  await comeBack();
  await until(() => texts()[0] === 'Are you there?');
  expect(
    shown()
      .slice(1)
      .map(({ _id }) => _id),
  ).toEqual(before.map(({ _id }) => _id));
  writer.close();
});

it('goes by the latest word on whether the chat is closed', async () => {
  const body = { id: CHAT, status: 'CLOSED' };
  backend.faults.add({ path: `/crm_chat/${CHAT}/`, times: 1, delayMs: 100, body });
  moderateLock(backend, stored(), true);
  await until(() => backend.requests.at(-1)?.path === `/crm_chat/${CHAT}/`);
  moderateLock(backend, stored(), false);
  const seen: unknown[] = [];
  const end = chat.state.subscribe(({ crmChat }) => seen.push(crmChat?.status));
  await new Promise((resolve) => setTimeout(resolve, 200));
  end();
  expect(seen).not.toContain('CLOSED');
});

/** Stores messages from the other side without sending them to the phone. */
function miss(count: number) {
  const last = stored().messages.at(-1)!;
  for (let next = 1; next <= count; next += 1) {
    stored().messages.push({ ...last, id: last.id + next, text: `Missed ${last.id + next}` });
  }
}
const newestStored = (count: number) =>
  stored()
    .messages.slice(-count)
    .map(({ text }) => text);

it('misses nothing when the line breaks again while the missed messages are read', async () => {
  const { Chats } = require('.') as typeof ChatsModule;
  const path = /\/messages\/$/;
  await cut();
  miss(10);
  const answerFirst = backend.faults.hold({ path, body: await Chats.getMessages(CHAT) });
  await comeBack();
  await cut();
  miss(40);
  const answerSecond = backend.faults.hold({ path });
  await comeBack();
  // The live message arrives before the missed ones.
  sayTo(backend, stored(), { senderId: WRITER_ID, text: 'Live' });
  await until(() => texts()[0] === 'Live');
  answerFirst();
  await aMoment();
  answerSecond();
  await until(() => texts()[1] === newestStored(2)[0]);
  expect(texts().reverse()).toEqual(newestStored(shown().length));
});

it('has no gap when more was missed than is shown', async () => {
  await cut();
  miss(150);
  await comeBack();
  await until(() => texts()[0] === newestStored(1)[0]);
  await chat.loadEarlier();
  expect(texts().reverse()).toEqual(newestStored(shown().length));
});

describe('a chat that is left', () => {
  it('stays connected until the last of its screens has gone', async () => {
    const leaveToo = liveChat(CHAT).open();
    await aMoment();
    expect(backend.chatSockets.connections(CUSTOMER_ID)).toBe(1);
    leave();
    await aMoment();
    expect(isIn()).toBe(true);
    leave = leaveToo;
    leave();
    await until(() => !isIn());
  });

  it('brings everything in its order though the server is slow to say what it has', async () => {
    backend.chatSockets.deafen(true);
    say('Please use APA.');
    await aMoment();
    backend.chatSockets.deafen(false);
    const answer = backend.faults.hold({ path: /\/messages\/\w{20}\/$/ });
    await cut();
    await comeBack();
    say('No, MLA!');
    leave();
    await aMoment();
    answer();
    await until(() => newestStored(1)[0] === 'No, MLA!');
    expect(newestStored(2)[0]).toBe('Please use APA.');
    await until(() => !isIn());
  });

  it.each([
    ['at once', 0],
    ['after the user was asked', 10_000],
  ])('brings what was written without a line, also when it is left %s', async (_when, waited) => {
    await cut();
    await aMoment();
    jest.useFakeTimers({ doNotFake: REAL.filter((name) => name !== 'setTimeout') });
    say('On my way');
    jest.advanceTimersByTime(waited);
    expect(shown()[0]?.showError === true).toBe(waited > 0);
    leave();
    jest.useFakeTimers({ doNotFake: [...REAL] });
    await until(() => newestStored(1)[0] === 'On my way');
    await until(() => !isIn());
    expect(newestStored(2)[0]).not.toBe('On my way');
  });
});

it('keeps what was not sent for the next visit, and then sends what waits', async () => {
  const [answered] = shown();
  const file = { id: 5, file_type: 'CUSTOMER_FILE', existed_file: true } as ExistingFile;
  const { FileUploaderService } = require('../files/FileUploaderService') as typeof UploaderModule;
  const { storedFiles } = require('./canSend') as typeof CanSendModule;
  const photo = { front_id: 'aB3dE6g', filename: 'Notes.jpg', mime: 'image/jpeg', path: '' };
  const uploads = FileUploaderService.addToQueue([photo], uploadTargets.customerFiles(RUNNING));
  const arrived = { id: 7, front_id: photo.front_id } as OrderFile;
  backend.state.uploads.push({ userId: CUSTOMER_ID, place: '', path: '', file: arrived });
  await cut();
  say('On my way');
  chat.write('Half a sen');
  chat.dispatch(
    { type: 'ADD_FILES', payload: [...uploads, file] },
    { type: 'SET_REPLY_MESSAGE', payload: answered },
  );
  expect(await Storage.hasUnsent()).toBe(true);
  // The app is closed and started again.
  chat.close();
  FileUploaderService.remove(uploads);
  chat = liveChat(CHAT);
  leave = chat.open();
  await until(() => newestStored(1)[0] === 'On my way');
  await until(() => chat.state.value.isReady && !shown()[0]?.is_pending);
  expect(texts().slice(0, 2)).toEqual(['On my way', answered?.text]);
  await until(() => storedFiles(chat.state.value.files) !== undefined);
  expect(storedFiles(chat.state.value.files)).toEqual([arrived, file]);
  expect(chat.state.value).toMatchObject({
    txt: 'Half a sen',
    replyMessage: { id: answered?.id },
  });
  chat.dispatch(
    { type: 'SET_TEXT', payload: '' },
    { type: 'CLEAR_FILES' },
    { type: 'SET_REPLY_MESSAGE', payload: undefined },
  );
  expect(await Storage.hasUnsent()).toBe(false);
});

describe('a message without an answer', () => {
  const markOf = (id: unknown) => shown().find(({ _id }) => _id === id)?.showError;

  /** Sends a message over a dead connection and waits until the user is asked. */
  async function unanswered(text: string) {
    backend.chatSockets.deafen(true);
    jest.useFakeTimers({ doNotFake: REAL.filter((name) => name !== 'setTimeout') });
    const message = say(text);
    await new Promise(setImmediate);
    jest.advanceTimersByTime(9_999);
    expect(markOf(message._id)).toBeFalsy();
    jest.advanceTimersByTime(1);
    expect(markOf(message._id)).toBe(true);
    jest.useFakeTimers({ doNotFake: [...REAL] });
    await aMoment();
    backend.chatSockets.deafen(false);
    return message;
  }

  it('is sent again with all others that wait, and deleted only if the server has none', async () => {
    const [first, second] = [await unanswered('First'), await unanswered('Second')];
    await chat.remove(second);
    expect(texts()[0]).toBe('First');
    await chat.resend(first);
    await until(() => !shown()[0]?.is_pending);
    await chat.remove({ ...first, is_pending: true });
    expect(texts()[0]).toBe('First');
    expect(stored().messages.filter(({ text }) => text === 'First')).toHaveLength(1);
  });

  it('is not sent once it was taken back', async () => {
    const message = await unanswered('Never mind');
    await cut();
    chat.remove(message);
    say('All is well');
    await until(isIn);
    await until(() => !shown()[0]?.is_pending);
    expect(newestStored(2)).not.toContain('Never mind');
  });
});
