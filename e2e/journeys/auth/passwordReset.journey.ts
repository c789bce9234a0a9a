import { openJourneys } from '../../support/journey';
import { fromOutside, tab } from '../../support/landmarks';
import { settled } from '../../support/settled';
import { emailField, enterCredentials } from '../../support/signIn';

const NEW_PASSWORD = 'a-better-password';

const app = openJourneys();

test('a forgotten password is replaced by the mailed link', async () => {
  const { email } = app.backend.accounts.customer;
  const page = await app.open({ path: '/auth/login' });
  await page.getByRole('link', { name: 'Forgot password?' }).click();
  await emailField(page).fill('nobody@quorvel.test');
  await page.getByRole('button', { name: 'Send reset link' }).click();
  await page.getByText('No account was found with this email address.').waitFor();
  await emailField(page).fill(email);
  await page.getByRole('button', { name: 'Send reset link' }).click();
  await page.getByText(email).waitFor();
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByRole('heading', { name: 'Sign in for free!' }).waitFor();

  const link = app.backend.mails.at(-1)?.link ?? '';
  await page.goto(link.replace(/token=.*/, 'token=of-an-older-mail'));
  await page.getByRole('textbox', { name: 'New password' }).fill(NEW_PASSWORD);
  const repeated = page.getByRole('textbox', { name: 'Re-type password' });
  await repeated.fill('a-better-passwort');
  await page.getByText('Passwords not match').waitFor();
  expect(await page.getByRole('button', { name: 'Continue' }).isDisabled()).toBe(true);
  await repeated.fill(NEW_PASSWORD);
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('This link has expired').waitFor();
  await fromOutside(page, { link });
  // The server sets the password, which uses up the link, but its reply is lost.
  app.backend.faults.add({ path: /change-password-by-token/, times: 1, drop: 'middle' });
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('we cannot tell whether your new password is set').waitFor();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('it is probably set already').waitFor();
  await page.getByRole('button', { name: 'Got it' }).click();

  await enterCredentials(page, email, NEW_PASSWORD);
  await tab(page, 'Orders').waitFor();
});

test('a new password that ends the session here, too, is asked for at once', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').waitFor();
  const { email } = app.backend.accounts.customer;
  const address = `/api/auth/forgot-password/?email=${encodeURIComponent(email)}`;
  await page.request.get(app.backend.origin + address);
  await page.goto(app.backend.mails.at(-1)?.link ?? '');
  await page.getByRole('textbox', { name: 'New password' }).fill(NEW_PASSWORD);
  await page.getByRole('textbox', { name: 'Re-type password' }).fill(NEW_PASSWORD);
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText('Your password was changed.').waitFor();
  app.backend.sessions.clear();
  await page.getByRole('button', { name: 'Got it' }).click();
  await emailField(page).waitFor();
  await settled(page, 1500);
  expect(await page.getByText('Your session has ended').count()).toBe(0);
  await enterCredentials(page, email, NEW_PASSWORD);
  await tab(page, 'Orders').waitFor();
});
