import type { Page } from 'playwright-core';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, fromOutside, openPayoutAccounts, tab, welcome } from '../../support/landmarks';
import { settled } from '../../support/settled';
import { emailField, enterCredentials } from '../../support/signIn';

const app = openJourneys({ settings: { WEB_DOMAIN: 'quorvel.test' } });

const order = (page: Page) => page.getByRole('heading', { name: 'Order', exact: true });

/** Starts the app again, as a tap on a push about an order does. */
async function launchByPush(page: Page) {
  // A push that is stored before the reload could be taken by the page that is still open.
  await page.addInitScript(() =>
    sessionStorage.setItem('service:launch_push', JSON.stringify({ type: 'order', id: '9' })),
  );
  await page.reload();
}

test('the badges of the tabs follow the server', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').getByText('4', { exact: true }).waitFor();
  await tab(page, 'Chat').getByText('2', { exact: true }).waitFor();

  app.happen('customer', 'bid');
  await tab(page, 'Orders').getByText('5', { exact: true }).waitFor();
  app.happen('customer', 'message');
  await tab(page, 'Chat').getByText('3', { exact: true }).waitFor();
});

test('the badges catch up after a gap in the stream', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').getByText('4', { exact: true }).waitFor();
  const { stream, sessions } = app.backend;
  sessions.expireTokens();
  stream.drop();
  app.happen('customer', 'bid');
  await tab(page, 'Orders').getByText('5', { exact: true }).waitFor();
});

test('an approved applicant becomes a writer while the app runs', async () => {
  const page = await app.open({ as: 'applicant' });
  await tab(page, 'Account').waitFor();
  await page.waitForFunction(() => localStorage.getItem('user'));
  app.happen('applicant', 'approval');
  await page.getByRole('alertdialog', { name: 'Congratulations!' }).waitFor();
  await page.getByRole('button', { name: 'Got It' }).click();
  await tab(page, 'Jobs').waitFor();
});

test.each(['unverified', 'twoFactor'] as const)(
  'a link confirms the e-mail of %s and says so',
  async (person) => {
    const page = await app.open();
    await welcome(page).waitFor();
    const { id: userId, email } = app.backend.accounts[person];
    const token = app.backend.state.emailLinks.issue({ userId, email });
    await fromOutside(page, { link: `https://quorvel.test/auth/login?email_token=${token}` });
    await page.getByRole('heading', { name: "You've been verified" }).waitFor();
    await page.getByRole('button', { name: 'Got It!' }).click();
    // The second factor is still to be asked for.
    await (person === 'twoFactor' ? welcome(page) : tab(page, 'Account')).waitFor();
  },
);

test.each([
  ['a visitor', undefined, 'This link has expired. Please request a new one.'],
  ['an applicant, who needs another one', 'unverified', 'We sent a new link to'],
  ['whoever has confirmed the address', 'customer', 'customer@quorvel.test is confirmed'],
] as const)('a link that is used up says so to %s', async (_who, as, answer) => {
  const page = await app.open({ as });
  await page.getByRole('tab').or(welcome(page)).first().waitFor();
  await fromOutside(page, { link: 'https://quorvel.test/auth/login?email_token=used' });
  await page.getByText(answer).waitFor();
  expect(app.backend.mails).toHaveLength(as === 'unverified' ? 1 : 0);
});

test('links open the orders that they name, and no others', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').waitFor();
  for (const path of ['order/..%2F..%2Fauth%2Flogout', 'order/?id=123']) {
    await fromOutside(page, { link: `https://quorvel.test/customer/${path}` });
  }
  for (const path of ['customer/order/123/chat', 'order/123?switch_to_open=True']) {
    await fromOutside(page, { link: `https://quorvel.test/${path}` });
    await order(page).waitFor();
    await button(page, 'Back').click();
    // No other order lies below it.
    await tab(page, 'Orders').waitFor();
    expect(await order(page).count()).toBe(0);
  }
});

test('the browser opens links for which the app has no screen', async () => {
  const page = await app.open({ as: 'customer' });
  await page.context().route(/quorvel\.test/, (route) => route.fulfill({ body: 'The web site' }));
  await tab(page, 'Orders').waitFor();
  for (const link of ['https://quorvel.test/order/123', 'https://www.quorvel.test/auth/terms']) {
    const [window] = await Promise.all([
      page.context().waitForEvent('page'),
      fromOutside(page, { link }),
    ]);
    expect(window.url()).toBe(link);
    expect(await order(page).count()).toBe(0);
    await window.close();
  }
});

test('a link closes the options of the screen that it covers', async () => {
  const page = await app.open({ as: 'writer' });
  await openPayoutAccounts(page);
  await page.getByRole('button', { name: 'Add new' }).click();
  await page.getByRole('menu').waitFor();
  await fromOutside(page, { link: 'https://quorvel.test/customer/order/123' });
  await order(page).waitFor();
  await page.getByRole('menu').waitFor({ state: 'detached' });
});

test('links and pushes open nothing for a visitor', async () => {
  const page = await app.open();
  await welcome(page).waitFor();
  await fromOutside(page, { link: 'https://quorvel.test/customer/order/123' });
  await fromOutside(page, { push: { type: 'order', id: '123' } });
  await settled(page);
  expect(await order(page).count()).toBe(0);
});

test('a tapped push opens its order, also when it launched the app', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Jobs').waitFor();
  await fromOutside(page, { push: { type: 'order', id: '123' } });
  await order(page).waitFor();

  await launchByPush(page);
  await order(page).waitFor();
});

test('an invitation reaches the phone as a notice that opens its order', async () => {
  const page = await app.open({ as: 'writer' });
  await page.context().grantPermissions(['notifications']);
  await page.evaluate(() => {
    const System = Notification;
    globalThis.Notification = class extends System {
      constructor(title: string, options?: NotificationOptions) {
        super(title, options);
        // A test cannot tap a notice of the system, so a click on the page stands for the tap.
        document.title = title;
        document.body.onclick = (event) => this.onclick?.(event);
      }
    };
  });
  await tab(page, 'Orders').getByText('3', { exact: true }).waitFor();
  app.happen('writer', 'invitation');
  await page.waitForFunction(() => document.title.startsWith('Invite to Order #'));
  await page.evaluate(() => document.body.click());
  await order(page).waitFor();
});

test('a push that launched a closed app opens nothing over the gate', async () => {
  app.backend.state.remoteConfig.app_works = true;
  const page = await app.open({ as: 'writer' });
  await launchByPush(page);
  await page.getByRole('heading', { name: 'We’ll be back soon!' }).waitFor();
  await page.waitForFunction(() => !sessionStorage.getItem('service:launch_push'));
  // The app would open the order two seconds after it has read the tap. Nothing shows that it does
  // not.
  await page.waitForTimeout(2500);
  expect(await order(page).count()).toBe(0);
});

test('who loses the session in the middle of a form signs in again when ready, and it is saved', async () => {
  const page = await app.open({ as: 'applicant' });
  await page.getByRole('button', { name: /Public profile/ }).click();
  await page.getByRole('button', { name: 'Edit' }).click();
  const nickname = page.getByRole('textbox').first();
  await nickname.fill('A new name');
  await until(() => app.accountOf('applicant').profile.nickname === 'A new name');
  await nickname.fill('Another name');
  // The session ends before the name is saved, and the question to sign in takes the focus.
  app.backend.sessions.clear();
  const notice = page.getByRole('alertdialog', { name: 'Your session has ended' });
  await notice.getByRole('button', { name: 'Cancel' }).click();
  expect(await nickname.inputValue()).toBe('Another name');

  await nickname.fill('Once more');
  await notice.getByRole('button', { name: 'Sign in' }).click();
  await emailField(page).waitFor();
  expect(await notice.count()).toBe(0);
  await button(page, 'Go back').click();
  expect(await nickname.inputValue()).toBe('Once more');

  await nickname.fill('At last');
  await notice.getByRole('button', { name: 'Sign in' }).click();
  const { email, password } = app.backend.accounts.applicant;
  await enterCredentials(page, email, password);
  await until(() => app.accountOf('applicant').profile.nickname === 'At last');
  await emailField(page).waitFor({ state: 'detached' });
  expect(await nickname.inputValue()).toBe('At last');
});
