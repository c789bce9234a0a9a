import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { tab, welcome } from '../../support/landmarks';
import { settled } from '../../support/settled';
import { emailField, enterCredentials, passwordField, signInAs } from '../../support/signIn';

const LOGIN = '/auth/login';

const app = openJourneys();

const signIns = () => app.backend.requests.filter(({ path }) => path === '/auth/signin/');

test.each([
  ['customer', 'Orders'],
  ['writer', 'Jobs'],
  ['applicant', 'Account'],
] as const)('a %s enters on %s and stays signed in', async (person, first) => {
  const page = await signInAs(app, person);
  await tab(page, first).waitFor();
  await page.reload();
  await tab(page, first).waitFor();
});

test.each([
  ['locked', /locked due to a violation of our Terms/],
  ['merged', /locked due to merge with another account/],
  ['denied', 'You are already signed in.'],
  ['social', 'The password is incorrect. Please try again.'],
] as const)('a %s account is told why it cannot enter', async (person, reason) => {
  const page = await signInAs(app, person);
  await page.getByText(reason).waitFor();
  expect(await emailField(page).inputValue()).toBe(app.backend.accounts[person].email);
});

test('a locked account reaches support', async () => {
  const page = await signInAs(app, 'locked');
  await page.getByRole('button', { name: 'Contact help center' }).click();
  await page.getByText('Account locked').waitFor({ state: 'detached' });
  await page.getByRole('alertdialog', { name: 'Support chat' }).waitFor();
});

test('a deactivated account is taken into use again only when its owner says so', async () => {
  const page = await signInAs(app, 'deactivated');
  await page.getByRole('button', { name: 'No' }).click();
  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await tab(page, 'Orders').waitFor();
  expect(signIns().map(({ body }) => (body as { activate?: true }).activate)).toEqual([
    undefined,
    undefined,
    true,
  ]);
});

test('an agreement to reactivate one account does not count for the next', async () => {
  const page = await signInAs(app, 'deactivated');
  const yes = page.getByRole('button', { name: 'Yes' });
  await yes.waitFor();
  app.backend.faults.add({ path: '/auth/signin/', times: 1, status: 500 });
  await yes.click();
  await page.getByText('Something went wrong...').waitFor();
  await emailField(page).fill(app.backend.accounts.customer.email);
  await page.getByRole('button', { name: 'Sign In' }).click();
  await tab(page, 'Orders').waitFor();
  expect(signIns().at(-1)?.body).not.toHaveProperty('activate');
});

test('a session that the phone still has counts for its own account only', async () => {
  const page = await app.open({ path: LOGIN });
  const { customer, denied } = app.backend.accounts;
  await emailField(page).waitFor();
  await settled(page);
  await page.request.post(`${app.backend.origin}/api/auth/signin/`, {
    data: { email: customer.email, password: customer.password, client_id: 'another-tab' },
  });
  await enterCredentials(page, denied.email, denied.password);
  await page.getByText('You are already signed in.').waitFor();

  await emailField(page).fill(customer.email.toUpperCase());
  await page.getByRole('button', { name: 'Sign In' }).click();
  await tab(page, 'Orders').waitFor();
});

test('a refused password is not sent twice, a lost connection can be tried again', async () => {
  const page = await app.open({ path: LOGIN });
  const { email, password } = app.backend.accounts.customer;
  const submit = page.getByRole('button', { name: 'Sign In' });
  await enterCredentials(page, email, 'wrong-one');
  await page.getByText('The password is incorrect. Please try again.').waitFor();
  expect(await submit.isDisabled()).toBe(true);

  const reconnect = app.backend.faults.add({ path: '/auth/signin/', drop: 'before' });
  await passwordField(page).fill(password);
  await submit.click();
  await page.getByText('Connection error. Check your internet connection').waitFor();
  reconnect();
  await submit.click();
  await tab(page, 'Orders').waitFor();
});

test('the fields can be reached above an open keyboard', async () => {
  const page = await app.open({ path: LOGIN });
  await page.setViewportSize({ width: 360, height: 350 });
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await tab(page, 'Orders').waitFor();
});

test('nothing is sent before both fields are right', async () => {
  const page = await app.open({ path: LOGIN });
  await enterCredentials(page, 'emma@quorvel', 'short');
  await page.getByText('Email is invalid').waitFor();
  await page.getByText('Password must have at least 6 characters').waitFor();
  expect(signIns()).toEqual([]);
});

test('an applicant with an unconfirmed address gets a new link, and can only leave or follow it', async () => {
  const page = await signInAs(app, 'unverified');
  await page.getByText(app.backend.accounts.unverified.email).waitFor();
  await until(() => app.backend.mails.length === 1);
  expect(await page.getByRole('button', { name: 'Got it' }).count()).toBe(0);
  await page.getByRole('button', { name: 'Logout' }).click();
  await welcome(page).waitFor();
  await page.goto(app.backend.origin);
  await welcome(page).waitFor();
});

test('the legal documents open on the web site', async () => {
  const page = await app.open({ path: LOGIN });
  await page.getByRole('button', { name: /By logging in, you agree/ }).click();
  const opened = page.waitForEvent('popup');
  await page.getByRole('menuitem', { name: 'Refund Policy' }).click();
  await (await opened).getByRole('heading', { name: 'Refund Policy' }).waitFor();
});
