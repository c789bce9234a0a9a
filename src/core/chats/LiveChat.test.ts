import { moderateLock, say as sayTo } from '../../../backend/chats/messages';
import { CUSTOMER_ID, WRITER_ID } from '../../../backend/records/people';
import { phone } from '../../../backend/server/phone';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type * as ProfileModule from '../profile';
import { Storage } from '../storage';
import type * as LiveChatModule from './LiveChat';

const CHAT = 62_001;
/** Timers that work as ever; the pings go by the test's clock. */
const REAL = [
  'nextTick',
  'setImmediate',
  'setTimeout',
  'queueMicrotask',
  'performance',
  'Date',
] as const;

const backend = testBackend();
let LiveChat: typeof LiveChatModule.LiveChat;
let chat: LiveChatModule.LiveChat;
let leave = () => {};

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  ({ LiveChat } = require('./LiveChat'));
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
  chat = new LiveChat(CHAT);
  leave = chat.open();
  await until(() => chat.state.value.isReady);
});
afterEach(() => {
  leave();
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

it('pages through the history without a gap', async () => {
  expect(shown()).toHaveLength(30);
  const first = stored().messages[0]!;
  const older = Array.from({ length: 60 }, (_, at) => ({ ...first, id: at + 1, text: `${at}` }));
  stored().messages.unshift(...older);
  for (let page = 2; page <= 3; page += 1) {
    expect(chat.state.value.loadEarlier).toBe(true);
    await chat.loadEarlier();
  }
  expect(texts().reverse()).toEqual(stored().messages.map(({ text }) => text));
  expect(chat.state.value.loadEarlier).toBe(false);
});

it('tells both sides what the other does', async () => {
  const writer = await phone(backend, backend.accounts.writer);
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
  chat.watch(false);
  const message = sayTo(backend, stored(), { senderId: WRITER_ID, text: 'Are you there?' });
  await until(() => texts()[0] === message.text);
  await aMoment();
  expect(message.readBy).toEqual([]);
  chat.watch(true);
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
  const { chatKey, messages } = chat.state.value;
  await cut();
  const writer = await phone(backend, backend.accounts.writer);
  const line = await writer.join(CHAT);
  line.send({ command: 'send', front_id: 'writer-1', text: 'Are you there?' });
  await until(() => stored().messages.at(-1)?.text === 'Are you there?');
  await comeBack();
  await until(() => texts()[0] === 'Are you there?');
  expect(shown()).toHaveLength(messages.length + 1);
  expect(chat.state.value.chatKey).toBe(chatKey);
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

it('begins anew when more was missed than a page holds', async () => {
  const { chatKey } = chat.state.value;
  await cut();
  const last = stored().messages.at(-1)!;
  for (let count = 1; count <= 40; count += 1) {
    stored().messages.push({ ...last, id: last.id + count, text: `Missed ${count}` });
  }
  // Another one comes live before the page that has it, too.
  const release = backend.faults.hold({ path: /\/messages\/$/ });
  await comeBack();
  sayTo(backend, stored(), { senderId: WRITER_ID, text: 'Missed 41' });
  await until(() => texts()[0] === 'Missed 41');
  release();
  await until(() => texts()[1] === 'Missed 40');
  expect(chat.state.value).toMatchObject({ chatKey: chatKey + 1, loadEarlier: true });
  await chat.loadEarlier();
  expect(texts().reverse().slice(-45)).toEqual(
    stored()
      .messages.slice(-45)
      .map(({ text }) => text),
  );
});

describe('a message without an answer', () => {
  const markOf = (id: unknown) => shown().find(({ _id }) => _id === id)?.showError;

  /** Sends into a dead line and waits until the user is asked. */
  async function unanswered(text: string) {
    backend.chatSockets.deafen(true);
    jest.useFakeTimers({ doNotFake: REAL.filter((name) => name !== 'setTimeout') });
    const message = say(text);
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

  it('stays unsent when nobody can say whether it arrived', async () => {
    const message = await unanswered('Lost?');
    backend.faults.add({ path: /^\/crm_chat\//, drop: 'before' });
    await chat.resend(message);
    expect(shown()[0]).toMatchObject({ is_pending: true, showError: true });
    await chat.remove(message);
    expect(texts()[0]).toBe('Lost?');
  });

  it('waits for the user who left the chat, and goes out when they want it', async () => {
    await unanswered('Later');
    leave();
    chat = new LiveChat(CHAT);
    leave = chat.open();
    await until(() => chat.state.value.isReady);
    await aMoment();
    expect(shown()[0]).toMatchObject({ text: 'Later', is_pending: true, showError: true });
    await chat.resend(shown()[0]!);
    await until(() => stored().messages.at(-1)?.text === 'Later');
    await until(() => !shown()[0]?.is_pending);
    expect(await Storage.getData(`unsent-${CHAT}`)).toBeFalsy();
  });
});
