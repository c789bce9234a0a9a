import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type * as ConstantsModule from '../constants';
import type * as FlagsModule from '../settings/featureFlags';
import { Storage } from '../storage';
import type * as CacheModule from './accountCache';
import type * as ProfileModule from '.';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Constants: typeof ConstantsModule.Constants;
let Profile: typeof ProfileModule.Profile;
let AccountCache: typeof CacheModule.AccountCache;
let gb: typeof FlagsModule.gb;

beforeAll(() => {
  ({ Auth } = require('../auth'));
  ({ Constants } = require('../constants'));
  ({ Profile } = require('.'));
  ({ AccountCache } = require('./accountCache'));
  ({ gb } = require('../settings/featureFlags'));
});

beforeEach(async () => {
  backend.reset();
  await Storage.clear();
  Profile.clear();
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
});

it('keeps the block and passes it to the feature flags; a balance changes nothing else', async () => {
  await Profile.getUserBlock();
  const block = Profile.currentUserBlock;
  expect(block).toMatchObject({ id: backend.accounts.customer.id });
  expect(gb.getAttributes()).toMatchObject({ country: block?.country, role: 'customer' });
  Profile.setUserBalance(-250);
  expect(Profile.currentUserBlock).toEqual({ ...block, balance: -250 });
  expect(backend.requests.at(-1)?.query).toEqual({ timezone: expect.stringMatching(/./) });
});

it('keeps a balance that has moved while the block was read', async () => {
  const block = await Profile.getUserBlock();
  const outdated = { ...block, balance: 1 };
  backend.faults.add({ path: '/user/block-info/', times: 1, delayMs: 100, body: outdated });
  const reading = Profile.getUserBlock();
  Profile.setUserBalance(block?.balance ?? 0);
  await reading;
  expect(Profile.currentUserBlock?.balance).toBe(block?.balance);
});

it('keeps what it knows when the server fails', async () => {
  await Profile.getUserAccount();
  const before = Profile.currentAccountValue;
  backend.faults.add({ path: '/user/account/', drop: 'middle' });
  await expect(Profile.getUserAccount()).rejects.toBeDefined();
  expect(Profile.currentAccountValue).toBe(before);
});

it('knows the clock of the last run before the account is read', async () => {
  const account = await Profile.getUserAccount();
  const started = new AccountCache();
  await until(() => started.timeFormat !== undefined);
  expect(started.timeFormat).toBe(account?.time_format);
  started.clear();
  expect(started.timeFormat).toBeUndefined();
});

it('drops what arrives for a user who has gone', async () => {
  backend.faults.add({ path: /^\/user\//, delayMs: 20 });
  const giveUp = Constants.getSettings();
  const replies = Promise.allSettled([Profile.getUserBlock(), Profile.getUserAccount()]);
  Auth.setCurrentUserValue(null);
  await replies;
  await Profile.getAccount();
  giveUp();
  expect([Profile.currentUserBlock, Profile.account, Constants.settings]).toEqual([
    null,
    null,
    null,
  ]);
});

it('knows whether a phone is confirmed', async () => {
  const account = await Profile.getAccount();
  if (!account) throw new Error('No account');
  const phones = [
    { value: '+1', confirmed: false },
    { value: '+2', confirmed: true },
  ];
  const answers = [null, [], phones.slice(0, 1), phones].map((phone) => {
    Profile.setCurrentAccount(phone && { ...account, phone });
    return Profile.isConfirmPhone;
  });
  expect(answers).toEqual([undefined, false, false, true]);
});

it('ends a sign-in with a code sent by SMS', async () => {
  await Storage.clear();
  const { email, password, id } = backend.accounts.twoFactor;
  const challenge = await Auth.login({ email, password });
  if (!('token' in challenge)) throw new Error('No code was asked for');
  await Profile.twoFactorLoginSms(challenge.token);
  await expect(Profile.verifyTwoFactorLogin(challenge.token, 'wrong')).rejects.toBeDefined();
  expect(await Storage.getData('access_token')).toBeNull();
  await Profile.verifyTwoFactorLogin(challenge.token, backend.mails.at(-1)?.code ?? '');
  expect(await Auth.getUser()).toMatchObject({ id });
});

it('reads the account again only after an address was really removed', async () => {
  backend.faults.add({ path: /change_email/, times: 1, status: 400, body: { message: 'No' } });
  const reads = () => backend.requests.filter(({ path }) => path === '/user/account/').length;
  await expect(Profile.removeEmail('a@example.com')).rejects.toMatchObject({ message: 'No' });
  expect(reads()).toBe(0);
});

it('lists the countries with and without a plus, and never mixes the two', () => {
  const codes = [true, false].map(
    (withPlus) => Profile.getCountries(withPlus).find(({ iso2 }) => iso2 === 'us')?.dialCode,
  );
  expect(codes).toEqual(['+1', '1']);
  expect(Profile.getCountries()).toHaveLength(250);
  expect(Profile.getCountry('US')).toBeUndefined();
  expect(Profile.getCountry('us')?.name).toBe('United States');
});
