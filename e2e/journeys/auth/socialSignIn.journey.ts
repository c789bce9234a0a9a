import type { Page } from 'playwright-core';
import { authenticatorCode } from '../../../backend/accounts/oneTimeCodes';
import { openJourneys } from '../../support/journey';
import { pressToClose, tab, welcome } from '../../support/landmarks';
import { settled } from '../../support/settled';

type Provider = 'Google' | 'Facebook';

const app = openJourneys();

/** The requests that exchanged a provider's account for a session. */
const exchanges = () =>
  app.backend.requests
    .filter(({ path }) => path.startsWith('/social/auth/signin/'))
    .map(({ path, body }) => ({ path, ...(body as { access_token: string; activate?: true }) }));

const providerButton = (page: Page, provider: Provider) =>
  page.getByRole('button', { name: `Continue with ${provider}` });

/** The provider's own window. */
async function askProvider(page: Page, provider: Provider) {
  const [window] = await Promise.all([
    page.waitForEvent('popup'),
    providerButton(page, provider).click(),
  ]);
  return window;
}

const answer = (window: Page, name: string) =>
  pressToClose(window.getByRole('button', { name, exact: true }));

async function signIn(page: Page, email: string, provider: Provider = 'Google') {
  const window = await askProvider(page, provider);
  await window.getByRole('textbox').fill(email);
  await answer(window, 'Continue');
}

test('an account of a provider opens the account that has its address', async () => {
  const page = await app.open();
  await signIn(page, app.backend.accounts.writer.email);
  await tab(page, 'Jobs').waitFor();
  expect(exchanges()).toEqual([
    expect.objectContaining({
      path: '/social/auth/signin/google-oauth2/',
      remember_me: true,
      userInfo: null,
    }),
  ]);
  expect(exchanges()[0]).not.toHaveProperty('front_order_id');
  expect(exchanges()[0]).not.toHaveProperty('activate');
});

test('a new address becomes a customer', async () => {
  const page = await app.open();
  await signIn(page, 'grace.hall@example.com', 'Facebook');
  await tab(page, 'Orders').waitFor();
  const { user } = app.backend.state.accounts.at(-1) ?? {};
  expect(user).toMatchObject({ email: 'grace.hall@example.com', role: 'customer' });
});

test('a second factor is asked for before the app opens', async () => {
  const page = await app.open();
  const { email } = app.backend.accounts.twoFactorApp;
  await signIn(page, email);
  const code = page.getByRole('textbox', { name: 'Verification code' });
  const { twoFactor } = app.accountOf('twoFactorApp');
  await code.pressSequentially(authenticatorCode(twoFactor?.key ?? ''));
  await tab(page, 'Orders').waitFor();
});

test.each([
  ['/auth/login', 'locked', /locked due to a violation of our Terms/],
  ['/auth/login', 'merged', /locked due to merge with another account/],
  ['/', 'locked', 'Your account has been locked.'],
  ['/', 'denied', 'You are already signed in.'],
] as const)('on %s a %s account is told why it cannot enter', async (path, person, reason) => {
  const page = await app.open({ path });
  await signIn(page, app.backend.accounts[person].email);
  await page.getByText(reason).waitFor();
});

test('a deactivated account is taken into use again only when its owner says so', async () => {
  const page = await app.open();
  const { email } = app.backend.accounts.deactivated;
  await signIn(page, email);
  await page.getByRole('button', { name: 'No' }).click();
  await signIn(page, email);
  await page.getByRole('button', { name: 'Yes' }).click();
  await tab(page, 'Orders').waitFor();

  const [first, second, third] = exchanges();
  expect([first?.activate, second?.activate, third?.activate]).toEqual([
    undefined,
    undefined,
    true,
  ]);
  expect(third?.access_token).toBe(second?.access_token);
});

test('a suspended account stays outside', async () => {
  const page = await app.open();
  await welcome(page).waitFor();
  await settled(page);
  const refusal = { status: 400, body: { code: 'ACCOUNT_SUSPENDED' } };
  app.backend.faults.add({ path: '/auth/user/', ...refusal });
  await signIn(page, app.backend.accounts.suspended.email);
  await page.getByRole('button', { name: 'Got It' }).click();
  await welcome(page).waitFor();
  expect(await tab(page, 'Orders').count()).toBe(0);
});

test('after a cancel, a closed window or a failure another try is open', async () => {
  const page = await app.open();
  await answer(await askProvider(page, 'Google'), 'Cancel');
  await (await askProvider(page, 'Google')).close();
  await answer(await askProvider(page, 'Facebook'), 'Fail');
  await page.getByText('Facebook SDK login failed').waitFor();
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  expect(exchanges()).toEqual([]);

  await signIn(page, app.backend.accounts.customer.email);
  await tab(page, 'Orders').waitFor();
});

test('who finds a provider turned off can set a password instead', async () => {
  app.backend.state.remoteConfig.soc_auth_fb = false;
  const page = await app.open();
  const notice = page.getByRole('alertdialog', { name: /^Facebook .* temporarily unavailable/ });
  // Until the remote values have been read, the provider counts as switched on.
  page.on('popup', (window) => void window.close());
  while (!(await notice.isVisible())) await providerButton(page, 'Facebook').click();
  await page.getByRole('button', { name: 'Use forgot password' }).click();
  await page.getByText('Facebook authentication is not working').waitFor();
});
