import type { Page } from 'playwright-core';
import { authenticatorCode } from '../../../backend/accounts/oneTimeCodes';
import { RUNNING } from '../../../backend/records/seededOrders';
import { openJourneys } from '../../support/journey';
import {
  button,
  field,
  fromOutside,
  isOff,
  openOrder,
  option,
  returnToApp,
  tab,
  welcome,
} from '../../support/landmarks';
import type { Person } from '../../support/session';
import { settled } from '../../support/settled';
import { enterCredentials } from '../../support/signIn';

const app = openJourneys();

async function openSecurity(page: Page) {
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, 'Sign-In & Security').click();
}

async function provePassword(page: Page, person: Person) {
  await field(page, /password/)
    .or(field(page, 'Password'))
    .fill(app.accountOf(person).password ?? '');
  await button(page, 'Proceed').click();
}

async function setFirstPassword(page: Page) {
  await field(page, 'New password').fill('a-first-password');
  await field(page, 'Re-type password').fill('a-first-password');
  await button(page, 'Continue').click();
  await button(page, 'Got it').click();
}

const lastCode = () => app.backend.mails.at(-1)?.code ?? '';

/** The server handles the next such request, but its reply is lost. */
const loseAnswer = (path: RegExp, method?: string) =>
  app.backend.faults.add({ path, method, times: 1, drop: 'middle' });

test('a second factor is switched on after a phone number, asked for and switched off', async () => {
  const account = app.accountOf('customer');
  account.info.phone = [];
  const codeNow = () =>
    authenticatorCode(account.newTwoFactorKeys?.at(-1) ?? account.twoFactor?.key ?? '');
  const page = await app.open({ as: 'customer' });
  await openSecurity(page);
  await button(page, /^Two-Factor Authentication Off/).click();
  await button(page, 'Verify phone number').click();
  await provePassword(page, 'customer');
  await field(page, 'Type phone number').fill('202 555 0143');
  await button(page, 'Send code').click();
  await field(page, 'Verification code').waitFor();
  await field(page, 'Verification code').pressSequentially(lastCode());
  loseAnswer(/phone\/verify/);
  await button(page, 'Verify').click();
  await button(page, 'Got it').click();

  const openTwoFactor = async () => {
    await button(page, /^Two-Factor/).click();
    await provePassword(page, 'customer');
    await button(page, /^Authentication App/).click();
  };
  await openTwoFactor();
  await page.getByRole('img', { name: 'QR code' }).waitFor();
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await field(page, 'Verification code').pressSequentially('000000');
  await page.getByText('The confirmation code is incorrect.').waitFor();
  await field(page, 'Verification code').fill('');
  loseAnswer(/two-factor-enable/);
  await field(page, 'Verification code').pressSequentially(codeNow());
  await page.getByRole('img', { name: 'On', exact: true }).first().waitFor();

  await tab(page, 'More').click();
  await button(page, 'Logout').click();
  await welcome(page).waitFor();
  await page.goto(`${app.backend.origin}/auth/login`);
  await enterCredentials(page, account.user.email, account.password ?? '');
  await field(page, 'Verification code').pressSequentially(codeNow());
  await tab(page, 'Orders').waitFor();

  await openSecurity(page);
  await openTwoFactor();
  loseAnswer(/two-factor-disable/);
  await option(page, 'Disable all devices').click();
  await button(page, /^Two-Factor Authentication Off/).waitFor();
  expect(account.twoFactor).toBeNull();
});

test('a phone does not replace the second factor that another one has just set up', async () => {
  const account = app.accountOf('customer');
  const openTwoFactor = async () => {
    const page = await app.open({ as: 'customer' });
    await openSecurity(page);
    await button(page, /^Two-Factor Authentication Off/).click();
    await provePassword(page, 'customer');
    await button(page, /^Authentication App/).waitFor();
    return page;
  };
  const setUp = async (page: Page) => {
    await button(page, /^Authentication App/).click();
    await button(page, 'Continue').click();
    await button(page, 'Confirm').click();
    await field(page, 'Verification code').waitFor();
  };
  const [first, second, third] = [
    await openTwoFactor(),
    await openTwoFactor(),
    await openTwoFactor(),
  ];
  await setUp(first);
  await setUp(second);
  const [key = '', other = ''] = account.newTwoFactorKeys ?? [];
  await field(first, 'Verification code').pressSequentially(authenticatorCode(key));
  await first.getByRole('img', { name: 'On', exact: true }).first().waitFor();

  await field(second, 'Verification code').pressSequentially(authenticatorCode(other));
  await second.getByText('Two-factor authentication is on already').waitFor();
  await button(second, 'Got it').click();
  await button(third, /^Authentication App/).click();
  for (const page of [second, third]) {
    if (page === second) await button(page, /^Authentication App/).click();
    await option(page, 'Add new device').click();
    await page.getByText(key, { exact: true }).waitFor();
  }
  expect(account.twoFactor?.key).toBe(key);
});

test('a session on another phone is ended from here, and that phone notices', async () => {
  const [here, there] = [await app.open({ as: 'customer' }), await app.open({ as: 'customer' })];
  await tab(there, 'Orders').waitFor();
  await openSecurity(here);
  await button(here, 'Web sessions').click();
  const others = here.getByRole('button', { name: /^Chrome on Linux (?!\(Current\))/ });
  await others.first().click();
  await option(here, 'Log out').click();
  await others.first().waitFor({ state: 'detached' });
  await returnToApp(there);
  await there.getByRole('alertdialog', { name: 'Your session has ended' }).waitFor();

  loseAnswer(/auth\/sessions/, 'DELETE');
  await button(here, 'Log out on all devices').click();
  await welcome(here).waitFor();
  expect(await here.getByRole('alertdialog').count()).toBe(0);
  expect(app.backend.sessions.of(app.backend.accounts.customer.id)).toEqual([]);
  expect(await here.evaluate(() => localStorage.getItem('user'))).toBeNull();
});

test('who has no password sets one with a mailed code, which is the proof from then on', async () => {
  const page = await app.open({ as: 'customer' });
  const account = app.accountOf('customer');
  account.password = null;
  // The account cannot be read at the start, so the password check has to read it.
  app.backend.faults.add({ path: '/user/account/', times: 1, status: 500 });
  await page.reload();
  await openSecurity(page);
  await button(page, 'Change password').click();
  await page.getByRole('heading', { name: 'Enter Confirmation Code' }).waitFor();
  const code = field(page, 'Enter Confirmation Code');
  await code.pressSequentially('000000');
  await button(page, 'Proceed').click();
  await page.getByText('The confirmation code is incorrect.').waitFor();
  expect(await code.getAttribute('aria-invalid')).toBe('true');
  // A right code is used up although its reply never arrives.
  await code.fill('');
  await code.pressSequentially(lastCode());
  loseAnswer(/email-otp/, 'PUT');
  await button(page, 'Proceed').click();
  await page.getByText('Connection error').waitFor();
  expect(await code.getAttribute('aria-invalid')).not.toBe('true');
  await button(page, 'Proceed').click();
  await page.getByText('We have sent you a new one').waitFor();
  await code.fill('');
  await code.pressSequentially(lastCode());
  await button(page, 'Proceed').click();
  await page.getByText('There is no set password on your account.').waitFor();
  await setFirstPassword(page);
  await button(page, 'Sign-In & Security').click();
  await button(page, 'Change password').click();
  await field(page, 'Password').waitFor();
  expect(account.password).toBe('a-first-password');
});

test('a first password that was set by a mailed link is the proof from then on, too', async () => {
  const page = await app.open({ as: 'customer' });
  app.accountOf('customer').password = null;
  await page.reload();
  await openSecurity(page);
  const userId = app.backend.accounts.customer.id;
  const token = app.backend.state.passwordLinks.issue({ userId });
  const link = `${app.backend.origin}/auth/change-password?email_token=${token}`;
  await fromOutside(page, { link });
  await setFirstPassword(page);
  await button(page, 'Change password').click();
  await field(page, 'Password').waitFor();
});

test('who opens an order while the password is checked stays there, and goes on later', async () => {
  const page = await app.open({ as: 'customer' });
  await openSecurity(page);
  await button(page, 'Change password').click();
  const answer = app.backend.faults.hold({ path: '/auth/check-password/' });
  await provePassword(page, 'customer');
  await openOrder(page, RUNNING);
  answer();
  await settled(page);
  await page.getByRole('heading', { name: 'Order 40344' }).click({ trial: true });
  expect(await field(page, 'New password').count()).toBe(0);
  await button(page, 'Go back').click();
  await button(page, 'Proceed').click();
  await field(page, 'New password').waitFor();
  expect(app.backend.requests.filter(({ path }) => /check-password/.test(path))).toHaveLength(1);
});

test('a customer says why they leave, deletes the account and signs up again', async () => {
  app.backend.state.remoteConfig.new_deactivation_logic = true;
  const { email, password, id } = app.backend.accounts.newcomer;
  app.accountOf('newcomer').user.actions = {};
  const page = await app.open({ as: 'newcomer' });
  await openSecurity(page);
  await button(page, 'Delete account').click();
  await provePassword(page, 'newcomer');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete account' }).click();
  await button(page, /^Select reason/).click();
  await page.getByRole('radio', { name: 'Other', exact: true }).click();
  await button(page, 'Apply').click();
  const send = button(page, 'Send');
  expect(await isOff(send)).toBe(true);
  await button(page, /describe your issue/).click();
  await page.getByRole('textbox').last().fill('I have handed in my last paper.');
  await button(page, 'Apply').click();
  loseAnswer(/customer\/deactivate/);
  await send.click();
  await welcome(page).waitFor();
  expect(await page.evaluate(() => localStorage.getItem('user'))).toBeNull();

  await page.goto(`${app.backend.origin}/auth/login`);
  await enterCredentials(page, email, password);
  await page.getByText('Would you like to reactivate this account?').waitFor();
  await button(page, 'No').click();
  app.happen('newcomer', 'deletion');
  await button(page, 'Sign In').click();
  await page.getByText('No account was found with this email address.').waitFor();

  await page.goto(`${app.backend.origin}/auth/register`);
  await enterCredentials(page, email, password);
  await page.getByRole('heading', { name: 'Verify your email' }).waitFor();
  const stored = await page.evaluate(() => localStorage.getItem('user'));
  expect(JSON.parse(stored ?? '{}')).toMatchObject({ email });
  expect(JSON.parse(stored ?? '{}')).not.toMatchObject({ id });
});

test('a refused unlinking leaves the account linked; an applicant leaves without a survey', async () => {
  const account = app.accountOf('applicant');
  account.socials.facebook = { email: account.user.email, first_name: 'Maya', avatar: null };
  const page = await app.open({ as: 'applicant' });
  await button(page, 'Settings').click();
  await button(page, 'Sign-In & Security').click();
  await button(page, 'Link Google').waitFor();
  const unlink = async () => {
    await button(page, 'Unlink Facebook').click();
    await page.getByRole('button', { name: 'Unlink', exact: true }).click();
  };
  app.backend.faults.add({ path: /disconnect/, times: 1, status: 500 });
  await unlink();
  await page.getByText('Something went wrong').waitFor();
  await unlink();
  await button(page, 'Link Facebook').waitFor();

  await button(page, 'Delete account').click();
  await provePassword(page, 'applicant');
  await page.getByRole('dialog').getByRole('button', { name: 'Delete account' }).click();
  await welcome(page).waitFor();
  expect(account.lock).toEqual({ code: 'DEACTIVATED_USER_ERROR' });
});
