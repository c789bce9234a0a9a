import { openJourneys } from '../../support/journey';
import { button, returnToApp, tab } from '../../support/landmarks';
import { enterCredentials } from '../../support/signIn';

const EMAIL = 'grace.hall@example.com';
const PASSWORD = 'a-long-password';

const app = openJourneys();

const mailedLink = () => app.backend.mails.find(({ to }) => to === EMAIL)?.link ?? '';

test('a new customer confirms the address by the mailed link and stands in the app', async () => {
  const page = await app.open({ theme: 'dark' });
  await page.goto(`${app.backend.origin}/auth/register`);
  await enterCredentials(page, EMAIL, PASSWORD);
  await page.getByRole('heading', { name: 'Verify your email' }).waitFor();
  await page.getByText(EMAIL).waitFor();
  await page.getByRole('button', { name: 'Got it' }).click();
  await button(page, 'Skip').click();
  await tab(page, 'Orders').waitFor();
  await page.waitForFunction(() => localStorage.user.includes('"available_first_survey":false'));

  await page.goto(mailedLink());
  await page.getByRole('heading', { name: "You've been verified" }).waitFor();
  await page.getByRole('button', { name: 'Got It!' }).click();
  await tab(page, 'Orders').waitFor();
  // The account has taken over the theme of the phone.
  await page.waitForFunction(() => document.documentElement.style.colorScheme === 'dark');
});

test('an account whose sign-up got no answer has its address confirmed all the same', async () => {
  const page = await app.open({ path: '/auth/register' });
  app.backend.faults.add({ path: '/auth/signup/', times: 1, drop: 'middle' });
  await enterCredentials(page, EMAIL, PASSWORD);
  await page.getByText('Connection error. Check your internet connection').waitFor();
  await button(page, 'Create my account').click();
  await page.getByRole('heading', { name: 'Verify your email' }).waitFor();
});

test('who signs up with an account that exists already enters it', async () => {
  const page = await app.open({ path: '/auth/register' });
  const { email, password } = app.backend.accounts.writer;
  await enterCredentials(page, email, password);
  await tab(page, 'Jobs').waitFor();
});

test('where only applicants sign up, the app opens once the address is confirmed', async () => {
  app.backend.state.remoteConfig.app_cut = true;
  const page = await app.open();
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('app_cut'));
  await page.goto(`${app.backend.origin}/auth/register`);
  await enterCredentials(page, EMAIL, PASSWORD);
  await page.getByRole('button', { name: 'Logout' }).waitFor();

  const mail = await page.context().newPage();
  await mail.request.post(`${app.backend.origin}/api/auth/verify-email/`, {
    data: { token: new URL(mailedLink()).searchParams.get('email_token'), timezone: 'UTC' },
  });
  await mail.close();
  await returnToApp(page);
  await tab(page, 'Account').waitFor();
});
