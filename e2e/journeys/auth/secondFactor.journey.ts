import { authenticatorCode } from '../../../backend/accounts/oneTimeCodes';
import { openJourneys } from '../../support/journey';
import { field, tab } from '../../support/landmarks';
import { passwordField, signInAs } from '../../support/signIn';

const app = openJourneys();

test('after a wrong code the second factor may come by SMS', async () => {
  const page = await signInAs(app, 'twoFactor');
  const code = field(page, 'Verification code');
  await code.pressSequentially('000000');
  await page.getByText('The verification code is incorrect.').waitFor();

  const path = '/auth/login/two-factor/sms/';
  const getSms = page.getByRole('button', { name: 'Get a backup code via SMS' });
  const sendAgain = page.getByRole('button', { name: 'Didn’t receive the code? Send again' });
  app.backend.faults.add({ path, times: 1, status: 500 });
  await getSms.click();
  await page.getByText('Something went wrong...').waitFor();
  app.backend.faults.add({ path, times: 1, status: 200, body: { seconds_to_next_sending: 2 } });
  await getSms.click();
  await page.getByText('Send another after 1 seconds').waitFor();
  app.backend.faults.add({ path, times: 1, status: 200, body: {} });
  const answer = page.waitForResponse((reply) => reply.url().includes(path));
  await sendAgain.click();
  await answer;
  const reply = app.backend.faults.hold({ path });
  await sendAgain.click();
  await code.pressSequentially('12');
  reply();
  await page.getByText(/Send another after \d+ seconds/).waitFor();
  await page.getByText('+********188').waitFor();
  expect(await code.inputValue()).toBe('12');

  await code.fill(app.backend.mails.at(-1)?.code ?? '');
  await tab(page, 'Orders').waitFor();
});

test('pressing a digit of a wrong code takes the code back to there', async () => {
  const page = await signInAs(app, 'twoFactorApp');
  const code = field(page, 'Verification code');
  await code.pressSequentially('123456');
  await page.getByRole('button', { name: 'Contact support' }).waitFor();
  const { width = 0 } = (await code.boundingBox()) ?? {};
  await code.click({ position: { x: width * 0.4, y: 20 } });
  expect(await code.inputValue()).toBe('12');
});

test('an accepted code is not asked for again when the user cannot be read', async () => {
  const page = await signInAs(app, 'twoFactorApp');
  const { twoFactor } = app.accountOf('twoFactorApp');
  app.backend.faults.add({ path: '/auth/user/', times: 1, status: 500 });
  const code = field(page, 'Verification code');
  await code.pressSequentially(authenticatorCode(twoFactor?.key ?? ''));
  await page.getByText('Something went wrong...').waitFor();
  await page.getByRole('button', { name: 'Verify' }).click();
  await tab(page, 'Orders').waitFor();
});

test('a code whose answer was lost leads back to the sign-in, where all is still typed', async () => {
  const page = await signInAs(app, 'twoFactorApp');
  const { twoFactor } = app.accountOf('twoFactorApp');
  const code = field(page, 'Verification code');
  app.backend.faults.add({ path: '/auth/signin/two-factor/', times: 1, drop: 'middle' });
  await code.pressSequentially(authenticatorCode(twoFactor?.key ?? ''));
  await page.getByText(/^Connection error/).waitFor();
  await page.getByRole('button', { name: 'Verify' }).click();
  await page.getByText('This sign-in has expired. Please sign in again.').waitFor();
  // A browser keeps the session's cookie from a reply that was cut off. A phone does not.
  await page.context().clearCookies();
  await passwordField(page).press('Enter');
  await code.pressSequentially(authenticatorCode(twoFactor?.key ?? ''));
  await tab(page, 'Orders').waitFor();
});
