import { showAlert } from '@/platform/screen/alert';
import type * as ConfigModule from '@/platform/settings/remoteConfig';
import { openMailInbox, openUrl } from '@/platform/web/links';
import type { Backend } from '../../../backend';
import { testBackend } from '../../../scripts/testBackend';
import { flashes, type Flash } from '../failures/flash';
import type { User } from '../records/user';
import type * as FlagsModule from '../settings/featureFlags';
import { Storage } from '../storage';
import type * as AuthModule from '.';

jest.mock('@/platform/screen/alert');
jest.mock('@/platform/web/links');

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let gb: typeof FlagsModule.gb;
let remoteConfig: typeof ConfigModule.remoteConfig;

beforeAll(() => {
  ({ Auth } = require('.'));
  ({ gb } = require('../settings/featureFlags'));
  ({ remoteConfig } = require('@/platform/settings/remoteConfig'));
});

beforeEach(async () => {
  jest.clearAllMocks();
  backend.reset();
  await Storage.clear();
  Auth.setCurrentUserValue(null);
});

const storedTokens = () =>
  Promise.all(['access_token', 'refresh_token'].map((key) => Storage.getData(key)));
const lastBody = (path: string) =>
  backend.requests.findLast((request) => request.path === path)?.body;
const credentials = (name: keyof Backend['accounts']) => {
  const { email, password } = backend.accounts[name];
  return { email, password, remember_me: true };
};
const writer: User = { id: 7, role: 'writer', email: 'w@example.com', state: 'active' };

describe('signing in', () => {
  it('stores the tokens, and leaves it to the caller to set the user', async () => {
    const reply = await Auth.login(credentials('customer'));
    const [access_token, refresh_token] = await storedTokens();
    expect(access_token).toBeTruthy();
    expect(reply).toMatchObject({ access_token, refresh_token });
    expect(Auth.currentUserValue).toBeNull();
    expect(await Auth.getUser()).toMatchObject({ id: backend.accounts.customer.id });
  });

  it('keeps nothing until the code of a second factor has come', async () => {
    const reply = await Auth.login(credentials('twoFactor'));
    expect(reply).toEqual({ token: expect.any(String), is_sms_otp_allow: true });
    expect(await storedTokens()).toEqual([null, null]);
  });

  it('keeps nothing of a refused attempt', async () => {
    const attempt = Auth.login({ ...credentials('customer'), password: 'Wrong1234' });
    await expect(attempt).rejects.toMatchObject({ code: 'INCORRECT_PASSWORD_IF_EMAIL_EXIST' });
    expect(await storedTokens()).toEqual([null, null]);
  });

  it.each([
    { appCut: false, role: 'customer' },
    { appCut: true, role: 'applicant' },
  ])('signs up a social account as $role when app_cut is $appCut', async ({ appCut, role }) => {
    jest.spyOn(remoteConfig, 'getBoolean').mockReturnValueOnce(appCut);
    const forged = { access_token: 'provider-token', role: 'writer', client_id: 'forged' };
    await Auth.socAuth(forged, 'facebook').catch(() => undefined);
    expect(lastBody('/social/auth/signin/facebook/')).toMatchObject({
      role,
      device_token: null,
      client_id: expect.stringMatching(/^(?!forged)/),
    });
  });
});

describe('the current user', () => {
  it.each([
    { role: undefined, holds: [] },
    { role: 'customer', holds: ['isCustomer'] },
    { role: 'writer', holds: ['isWriter', 'isExecutor'] },
    { role: 'applicant', holds: ['isApplicant', 'isExecutor'] },
  ] as const)('of role $role is $holds', ({ role, holds }) => {
    Auth.setCurrentUserValue(role ? { ...writer, role } : null);
    const tests = ['isCustomer', 'isWriter', 'isApplicant', 'isExecutor'] as const;
    expect(tests.filter((test) => Auth[test])).toEqual(holds);
  });

  it('is kept for the next start and named to the feature flags', async () => {
    await gb.setAttributes({ id: 'phone' });
    Auth.setCurrentUserValue(writer);
    Auth.update({ state: 'suspended' });
    await new Promise(setImmediate);
    expect(JSON.parse((await Storage.getData('user')) ?? '')).toEqual({
      ...writer,
      state: 'suspended',
    });
    expect(gb.getAttributes()).toMatchObject({ id: 'phone', user_id: 7, role: 'writer' });
  });

  it('is not set by a live change that arrives after signing out', async () => {
    Auth.update({ balance: 5000 });
    expect(Auth.currentUserValue).toBeNull();
    Auth.update(writer);
    expect(Auth.currentUserValue).toEqual(writer);
  });
});

describe('the forgotten password', () => {
  it.each([
    { status: undefined, kind: 'success', text: 'The link was successfully sent to the mail' },
    { status: 400, kind: 'danger', text: 'Too many letters' },
  ])('ends in a message of $kind', async ({ status, kind, text }) => {
    const { email } = backend.accounts.customer;
    Auth.setCurrentUserValue({ ...writer, email });
    const refusal = { path: '/auth/forgot-password/', status, body: { message: text } };
    if (status) backend.faults.add(refusal);
    const flash = new Promise<Flash>((resolve) => flashes.subscribe(resolve));
    Auth.forgotPass();
    const [title, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    expect(title).toBe('Forgot password?');
    buttons?.find((button) => button.text === 'Send email')?.onPress?.();
    expect(await flash).toMatchObject({ kind, text });
    expect(backend.requests.at(-1)).toMatchObject({ query: { email } });
  });
});

it.each([
  { email: 'a@gmail.com', app: 'googlegmail://' },
  { email: 'a@gmail.co.uk', app: 'googlegmail://', isMissing: true },
  { email: 'a@yahoo.com', app: 'ymail://' },
  { email: 'a@Gmail.com' },
  { email: 'a@example.com' },
])('opens the mail app of $email', async ({ email, app, isMissing }) => {
  if (isMissing) jest.mocked(openUrl).mockRejectedValueOnce(new Error('not installed'));
  await Auth.openMailService(email);
  expect(jest.mocked(openUrl).mock.calls).toEqual(app ? [[app]] : []);
  expect(openMailInbox).toHaveBeenCalledTimes(app && !isMissing ? 0 : 1);
});

it('says that there is no mail app', async () => {
  jest.mocked(openMailInbox).mockRejectedValueOnce(new Error('not installed'));
  const shown = new Promise((resolve) => flashes.subscribe(resolve));
  await Auth.openMailService('a@example.com');
  expect(await shown).toMatchObject({ text: expect.stringContaining('No mail app was found') });
});
