import type { Page } from 'playwright-core';
import { UNREVIEWED } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import {
  button,
  field,
  fromOutside,
  openOrder,
  returnToApp,
  tab,
  welcome,
} from '../../support/landmarks';
import { settled } from '../../support/settled';
import { emailField, enterCredentials, passwordField, signInAs } from '../../support/signIn';

const app = openJourneys();

const account = (page: Page) => page.getByRole('button', { name: 'Logout' });
const askedFor = (wanted: string) => app.backend.requests.filter(({ path }) => path === wanted);

/** Signs out while the server cannot be told. */
async function leaveOpen(page: Page) {
  const reconnect = app.backend.faults.add({ path: '/auth/logout/', drop: 'before' });
  await account(page).click();
  await welcome(page).waitFor();
  return reconnect;
}

test('a session left open is never continued, shuts nobody out, and is ended later', async () => {
  const { applicant, customer } = app.backend.accounts;
  const page = await app.open({ as: 'applicant' });
  const reconnect = await leaveOpen(page);
  await page.goto(`${app.backend.origin}/auth/login`);
  await enterCredentials(page, applicant.email, 'wrong-one');
  await page.getByText('The password is incorrect. Please try again.').waitFor();

  await passwordField(page).fill('');
  await enterCredentials(page, customer.email, customer.password);
  await tab(page, 'Orders').waitFor();
  expect(app.backend.sessions.of(applicant.id)).toHaveLength(1);

  reconnect();
  await tab(page, 'Writers').click();
  await until(() => app.backend.sessions.of(applicant.id).length === 0);
});

const leftBehind = {
  async 'a session that was left open'() {
    const page = await app.open({ as: 'applicant' });
    const reconnect = await leaveOpen(page);
    reconnect();
    return page;
  },
  async 'tokens without a user'() {
    // Neither this start nor the one by the link can read the user.
    app.backend.faults.add({ path: '/auth/user/', times: 2, status: 500 });
    const page = await app.open({ as: 'applicant', stored: { user: '' } });
    await welcome(page).waitFor();
    await settled(page);
    return page;
  },
  async 'a session that has ended while its user waited for the mail'() {
    const page = await signInAs(app, 'unverified');
    await page.getByText(app.backend.accounts.unverified.email).waitFor();
    await settled(page);
    app.backend.sessions.clear();
    await returnToApp(page);
    await welcome(page).waitFor();
    return page;
  },
};

test.each(Object.entries(leftBehind))(
  'a mailed link opens its own account over %s',
  async (_, leave) => {
    const { email, id } = app.backend.accounts.unverified;
    const page = await leave();
    const token = app.backend.state.emailLinks.issue({ userId: id, email });
    await page.goto(`${app.backend.origin}/auth/login?email_token=${token}`);
    await account(page).waitFor();
    const stored = await page.evaluate(() => localStorage.getItem('user'));
    expect(JSON.parse(stored ?? '{}')).toMatchObject({ id, email });
  },
);

test('who stays after the end of the session is asked once, until they want something', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').waitFor();
  await settled(page);
  const question = page.getByRole('alertdialog', { name: 'Your session has ended' });
  app.backend.sessions.clear();
  app.backend.stream.drop(app.backend.accounts.customer.id);
  await returnToApp(page);
  await question.waitFor();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await question.waitFor({ state: 'detached' });
  // The app sends no request by itself, and does not open the stream either.
  const asked = app.backend.requests.length;
  await returnToApp(page);
  // Longer than the stream waits for an answer.
  await page.waitForTimeout(11_000);
  expect(await question.count()).toBe(0);
  expect(app.backend.requests.slice(asked).map(({ path }) => path)).toEqual([]);

  await tab(page, 'Writers').click();
  await question.getByRole('button', { name: 'Sign in' }).click();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  // What was refused meanwhile is there without another press.
  await page.getByText('Clara Whitfield').first().waitFor();
});

const TYPED = 'On time, and well written.';

async function writeReview(page: Page) {
  await openOrder(page, UNREVIEWED);
  await button(page, 'Leave review').click();
  await page.getByRole('radio', { name: '3 of 5' }).click();
  await field(page, 'Leave a review').fill(TYPED);
}

/** A customer whose session ends while they write a review, and who is asked to sign in again. */
async function interruptReview() {
  const page = await app.open({ as: 'customer' });
  await writeReview(page);
  // No other request may find out first that the session has ended.
  await settled(page);
  app.backend.sessions.clear();
  await button(page, 'Post review').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sign in' }).click();
  return page;
}

test('who signs in again goes on with what they were writing', async () => {
  const page = await interruptReview();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await page.getByText(TYPED).waitFor();
  await button(page, 'Post review').click();
  await page.getByRole('heading', { name: `Order ${UNREVIEWED}` }).waitFor();
  await page.getByText(TYPED).waitFor();
});

test('who has forgotten the password by then sets a new one, and goes on as well', async () => {
  const page = await interruptReview();
  const { email } = app.backend.accounts.customer;
  await page.getByText('Forgot password?').click();
  await field(page, 'Email').last().fill(email);
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Check email' }).waitFor();
  await fromOutside(page, { link: app.backend.mails.at(-1)?.link ?? '' });
  await field(page, 'New password').fill('a-new-password');
  await field(page, 'Re-type password').fill('a-new-password');
  await button(page, 'Continue').click();
  await button(page, 'Got it').click();
  // The question to sign in would appear a second after the sign-in form.
  await page.waitForTimeout(2000);
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  await enterCredentials(page, email, 'a-new-password');
  await page.getByText(TYPED).waitFor();
});

/** The user signs in again, but the server fails after it has said whose session it is. */
async function signInHalfway(page: Page) {
  const { email, password } = app.backend.accounts.customer;
  app.backend.faults.add({ path: '/auth/user/', times: 1, delayMs: 1 });
  const mend = app.backend.faults.add({ path: '/auth/user/', status: 503 });
  await enterCredentials(page, email, password);
  await page.getByText('Something went wrong').waitFor();
  mend();
}

test('neither a lost answer to the sign-in nor a notice tapped meanwhile closes a page', async () => {
  const page = await interruptReview();
  await signInHalfway(page);
  const answer = app.backend.faults.hold({ path: '/auth/signin/' });
  await button(page, 'Sign In').click();
  await fromOutside(page, { push: { type: 'order', id: '123' } });
  answer();
  await page.getByRole('heading', { name: 'Order', exact: true }).waitFor();
  await emailField(page).waitFor({ state: 'detached' });
  await button(page, 'Back').click();
  await page.getByText(TYPED).waitFor();
});

test('a mailed link leads back to where the user was', async () => {
  const page = await app.open({ as: 'customer' });
  const { id: userId, email } = app.backend.accounts.customer;
  const { emailLinks, passwordLinks } = app.backend.state;
  await writeReview(page);
  app.backend.sessions.expireTokens();

  const address = `/auth/login?email_token=${emailLinks.issue({ userId, email })}`;
  await fromOutside(page, { link: app.backend.origin + address });
  await button(page, 'Got It!').click();
  await page.getByText(TYPED).waitFor();
  expect(app.backend.sessions.of(userId)).toHaveLength(1);

  const password = `/auth/change-password?email_token=${passwordLinks.issue({ userId })}`;
  await fromOutside(page, { link: app.backend.origin + password });
  await field(page, 'New password').fill('a-new-password');
  await field(page, 'Re-type password').fill('a-new-password');
  await button(page, 'Continue').click();
  await button(page, 'Got it').click();
  await page.getByText(TYPED).waitFor();
});

test.each([
  ['the end of a session', async () => undefined],
  ['a user who is there again', signInHalfway],
])('whoever else signs in over %s finds nothing of the former user', async (_, prepare) => {
  const page = await interruptReview();
  await prepare(page);
  await passwordField(page).fill('');
  const { email, password, id } = app.backend.accounts.writer;
  await enterCredentials(page, email, password);
  await tab(page, 'Jobs').waitFor();
  await settled(page);
  expect(await page.getByText(TYPED).count()).toBe(0);
  expect(await page.getByRole('heading', { name: 'Leave review' }).count()).toBe(0);
  expect(app.backend.sessions.of(id)).toHaveLength(1);
  expect(app.backend.sessions.of(app.backend.accounts.customer.id)).toEqual([]);
});

test('a tab starts over when its user signs out in another one', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').waitFor();
  const other = await page.context().newPage();
  await other.goto(app.backend.origin);
  await tab(other, 'More').click();
  await account(other).click();
  await welcome(page).waitFor();
});

test('a suspended account that may not enter leaves no session', async () => {
  const page = await app.open({ path: '/auth/login' });
  // The start of the app reads the user, too.
  await until(() => askedFor('/auth/user/').length > 0);
  await settled(page);
  const suspended = { path: '/auth/user/', status: 403, body: { code: 'ACCOUNT_SUSPENDED' } };
  app.backend.faults.add(suspended);
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await page.getByText('Account suspended').waitFor();
  await page.getByRole('button', { name: 'Got It' }).click();
  await page.waitForFunction(() => !localStorage.getItem('access_token'));
  await settled(page);
  expect(app.backend.sessions.of(app.backend.accounts.customer.id)).toEqual([]);
  expect(askedFor('/auth/logout/')).toHaveLength(1);
});

test('only who was asked to confirm the address is asked again after a restart', async () => {
  const page = await signInAs(app, 'unverified');
  const notice = page.getByText(app.backend.accounts.unverified.email);
  await notice.waitFor();
  await page.reload();
  await notice.waitFor();
  expect(await tab(page, 'Account').count()).toBe(0);

  const entered = await app.open({ as: 'unverified' });
  await tab(entered, 'Account').waitFor();

  app.accountOf('unverified').user.state = 'active';
  await page.reload();
  await tab(page, 'Account').waitFor();
});

test('a theme chosen on another phone is there at the next start, and goes with its user', async () => {
  const page = await app.open({ as: 'applicant' });
  await account(page).waitFor();
  const ground = () => page.evaluate(() => document.documentElement.style.colorScheme);
  app.accountOf('applicant').user.night_mode = 'dark';
  await page.reload();
  await page.waitForFunction(() => document.documentElement.style.colorScheme === 'dark');
  await account(page).click();
  await welcome(page).waitFor();
  expect(await ground()).not.toBe('dark');
});

test('an opened paper does not stay on the phone', async () => {
  const page = await app.open({ as: 'applicant' });
  const kept = () => page.evaluate(async () => (await caches.keys()).join());
  await button(page, 'My application').click();
  await button(page, /Education certificates/).click();
  const opened = page.waitForEvent('popup');
  await page.getByText('Diploma.pdf', { exact: true }).click();
  await (await opened).close();
  expect(await kept()).toContain('kept-session');
  await page.goto(app.backend.origin);
  await account(page).click();
  await welcome(page).waitFor();
  await page.waitForFunction(async () => !(await caches.keys()).includes('kept-session'));
});
