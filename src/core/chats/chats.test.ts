import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type * as ProfileModule from '../profile';
import type { AccountInfo } from '../records/account';
import type * as ChatsModule from '.';

const NOW = new Date(2026, 4, 14, 15, 30);
const CHAT = 62_001;

const backend = testBackend();
let Chats: typeof ChatsModule.Chats;
let Profile: typeof ProfileModule.Profile;

beforeAll(() => {
  ({ Chats } = require('.'));
  ({ Profile } = require('../profile'));
});

describe('dates', () => {
  beforeAll(() => jest.useFakeTimers({ now: NOW }));
  afterAll(() => jest.useRealTimers());

  const ago = (hours: number) => new Date(NOW.getTime() - hours * 3_600_000).toISOString();
  const withClock = (time_format: string) =>
    Profile.setCurrentAccount({ time_format } as AccountInfo);

  it.each([
    ['today', 1.5, '14:00', '2:00 PM'],
    ['yesterday', 24, 'Wednesday', 'Wednesday'],
    ['exactly a week ago', 168, 'Thursday, May 7th, 15:30', 'Thursday, May 7th, 3:30 PM'],
    ['ten days ago', 240, 'May 4th', 'May 4th'],
  ])('a row of the list: %s', (_day, hours, on24, on12) => {
    withClock('24');
    expect(Chats.messageDate(ago(hours))).toBe(on24);
    withClock('12');
    expect(Chats.messageDate(ago(hours))).toBe(on12);
  });

  it.each([
    ['in a minute', -1 / 60, 'just now'],
    ['30 seconds ago', 30 / 3600, 'just now'],
    ['24 hours and a half ago', 24.5, 'a day ago'],
    ['26 hours ago', 26, 'Wednesday, May 13th, 13:30'],
  ])('a message: %s', (_when, hours, text) => {
    withClock('24');
    expect(Chats.newMessageDate(ago(hours))).toBe(text);
  });
});

it('rates a chat with what was said, and keeps the rate', async () => {
  const { Auth } = require('../auth') as typeof AuthModule;
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });

  await Chats.setChatRate(CHAT, { rate: 4, comment: '' });
  await Chats.setChatRate(CHAT, { rate: 2, reasons: ['slow_answers'], comment: '' });
  const sent = backend.requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  expect(sent).toEqual([{ rate: 4 }, { rate: 2, reasons: ['slow_answers'] }]);
  expect((await Chats.getChat(CHAT))?.user_rate_info?.rate).toBe(2);
  await expect(Chats.setChatRate(CHAT, { rate: 9 })).rejects.toHaveProperty('error_map.rate');
});
