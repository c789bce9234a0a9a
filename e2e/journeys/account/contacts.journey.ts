import type { Page } from 'playwright-core';
import { openJourneys } from '../../support/journey';
import { button, field, fromOutside, option, returnToApp, tab } from '../../support/landmarks';

const app = openJourneys();

async function openContacts() {
  const page = await app.open({ as: 'applicant' });
  await button(page, 'My application').click();
  await button(page, /Contact information/).click();
  return page;
}

async function passGate(page: Page) {
  await field(page, 'Password').fill(app.backend.accounts.applicant.password);
  await button(page, 'Proceed').click();
}

test('an applicant fills in the contact information and comes back to the application', async () => {
  Object.assign(app.accountOf('applicant').info, { last_name: '', phone: [] });
  const page = await openContacts();

  await button(page, 'Phone number').click();
  await passGate(page);
  await button(page, 'Country code, +1 - United States').click();
  await page.getByRole('textbox').last().fill('sweden');
  await page.getByText('+46 - Sweden (Sverige)').click();
  await field(page, 'Type phone number').fill('(070) 174-06 05');
  await button(page, 'Send code').click();

  const code = field(page, 'Verification code');
  await code.waitFor();
  const sent = app.backend.mails.at(-1);
  expect(sent?.to).toBe('+46701740605');
  await code.fill(sent?.code === '0000' ? '1111' : '0000');
  app.backend.faults.add({ path: /phone\/verify/, times: 1, status: 503 });
  await button(page, 'Verify').click();
  await page.getByText('Something went wrong').waitFor();
  expect(await code.getAttribute('aria-invalid')).not.toBe('true');
  await button(page, 'Verify').click();
  await page.getByText('The verification code is incorrect.').waitFor();
  expect(await code.getAttribute('aria-invalid')).toBe('true');
  await code.fill(sent?.code ?? '');
  await button(page, 'Verify').click();
  await button(page, 'Got it').click();
  await button(page, '+46701740605 Verified').waitFor();
  const verified = app.backend.requests.filter(({ path }) => path.endsWith('/phone/verify/'));
  expect(verified.at(-1)?.body).toEqual({ phone: '+46701740605', key: '***' });
  await button(page, 'Go back').click();

  await field(page, 'Type your last name').fill('Lindqvist');
  await button(page, 'View Application').click();
  await button(page, /^Approved Contact information: /).waitFor();
});

test('an earlier code still counts when the server refuses to send a new one', async () => {
  const value = '+46701740699';
  app.accountOf('applicant').info.phone = [{ value, confirmed: false }];
  app.backend.state.sentCodes.set(value, '4711');
  const page = await openContacts();
  await button(page, 'Phone number').click();
  await button(page, `${value} Unverified`).click();
  const body = { message: 'Wait a minute before you ask again.' };
  app.backend.faults.add({ path: /phone\/resend/, times: 1, status: 400, body });
  await option(page, 'Re-send verification code').click();
  await page.getByText(body.message).waitFor();
  await field(page, 'Verification code').fill('4711');
  await button(page, 'Verify').click();
  await button(page, 'Got it').click();
  await button(page, `${value} Verified`).waitFor();
});

test('a mistyped number can be changed, and a mistyped address deleted', async () => {
  const { info } = app.accountOf('applicant');
  info.phone = [{ value: '+46701740699', confirmed: false }];
  info.email.push({ value: 'aplicant@quorvel.test', confirmed: false });
  const page = await openContacts();
  await button(page, 'Phone number').click();
  await button(page, '+46701740699 Unverified').click();
  await option(page, 'Change phone number').click();
  await field(page, 'Password').waitFor();
  await button(page, 'Go back').click();
  await button(page, 'Go back').click();

  await button(page, 'Email').click();
  const wrong = button(page, /^aplicant@quorvel.test Unverified/);
  await wrong.click();
  await option(page, 'Delete').click();
  await wrong.waitFor({ state: 'hidden' });
  expect(info.email).toEqual([{ value: 'applicant@quorvel.test', confirmed: true }]);
});

test('nobody is asked for a code that may not have been sent', async () => {
  const [known, waiting] = ['+12025550143', '+12025550199'];
  app.accountOf('applicant').info.phone = [
    { value: known, confirmed: true },
    { value: waiting, confirmed: false },
  ];
  const page = await openContacts();
  await button(page, 'Phone number').click();
  await button(page, `${known} Verified`).click();
  await option(page, 'Change phone number').click();
  await passGate(page);
  await field(page, 'Type phone number').fill(waiting);
  app.backend.faults.add({ path: /phone\/add/, times: 1, drop: 'middle' });
  await button(page, 'Send code').click();
  await page.getByText('Connection error').waitFor();
  await button(page, 'Send code').click();
  await field(page, 'Verification code').waitFor();
});

test('a new e-mail address waits for its link; one that somebody else has is refused', async () => {
  const page = await openContacts();
  await button(page, 'Email').click();
  await button(page, 'applicant@quorvel.test Verified').click();
  await option(page, 'Change email').click();
  await passGate(page);
  await field(page, 'Email').fill(app.backend.accounts.writer.email);
  await button(page, 'Save changes').click();
  await page.getByText('This email address is already in use.').waitFor();
  await field(page, 'Email').fill('maya@quorvel.test');
  await button(page, 'Save changes').click();
  await button(page, /^maya@quorvel.test Unverified/).waitFor();

  await fromOutside(page, { link: app.backend.mails.at(-1)?.link ?? '' });
  await button(page, 'Got It!').click();
  await button(page, /^maya@quorvel.test Verified/).waitFor();
});

test('what is confirmed on another device meanwhile shows as soon as a page needs it', async () => {
  const { email, phone } = app.accountOf('customer').info;
  for (const contact of [...email, ...phone]) contact.confirmed = false;
  const page = await app.open({ as: 'customer' });
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, 'General information').click();
  await button(page, 'Email').click();
  await button(page, / Unverified/).waitFor();
  await button(page, 'Go back').click();
  email[0]!.confirmed = true;
  await button(page, 'Email').click();
  await button(page, / Verified/).waitFor();

  await button(page, 'Go back').click();
  await button(page, 'Go back').click();
  phone[0]!.confirmed = true;
  await button(page, 'Notifications').click();
  await page.getByRole('switch', { name: 'SMS: Orders', disabled: false }).waitFor();
});

test('an address that was confirmed on the web is the one to sign in with', async () => {
  const { info, user } = app.accountOf('applicant');
  const page = await openContacts();
  await button(page, 'Email').click();
  await button(page, 'applicant@quorvel.test Verified').waitFor();
  user.email = 'maya@quorvel.test';
  info.email = [{ value: user.email, confirmed: true }];
  await returnToApp(page);
  await button(page, 'maya@quorvel.test Verified').click();
  await option(page, 'Change email').click();
  // The address has changed once more on the web. The link has to go to the one that the server
  // knows.
  user.email = 'maya.lindqvist@quorvel.test';
  await page.getByRole('link', { name: 'Forgot password?' }).click();
  await page.getByText(user.email).waitFor();
});
