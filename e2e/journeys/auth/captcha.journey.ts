import type { Page } from 'playwright-core';
import { openJourneys } from '../../support/journey';
import { fromOutside, tab } from '../../support/landmarks';
import { settled } from '../../support/settled';
import { emailField, enterCredentials, passwordField } from '../../support/signIn';

const app = openJourneys({ https: true, settings: { MODE: 'prod' } });

const requestsTo = (wanted: string) => app.backend.requests.filter(({ path }) => path === wanted);
const robotCheck = (page: Page) => page.frameLocator('iframe[title="Captcha"]');

/** The page once it knows the feature flags. */
async function openLogin() {
  const page = await app.open({ path: '/auth/login' });
  await emailField(page).waitFor();
  await settled(page);
  return page;
}

test('credentials are sent only with a passed captcha', async () => {
  const page = await openLogin();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await robotCheck(page).getByRole('button', { name: 'Cancel' }).click();
  await robotCheck(page).getByRole('button').first().waitFor({ state: 'detached' });

  await page.getByRole('button', { name: 'Sign In' }).click();
  await robotCheck(page).getByRole('button', { name: 'Let it fail' }).click();
  await page.getByText('The check did not work. Please try again.').waitFor();
  expect(requestsTo('/auth/signin/')).toEqual([]);

  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.evaluate(() => window.postMessage('forged', location.origin));
  await robotCheck(page).getByRole('button', { name: 'I’m not a robot' }).click();
  await tab(page, 'Orders').waitFor();
  expect(requestsTo('/auth/signin/').map(({ body }) => body)).toEqual([
    expect.objectContaining({ g_recaptcha_response: expect.any(String) }),
  ]);
});

test('a reset link is asked for with the captcha while its flag is on', async () => {
  const page = await openLogin();
  await page.getByRole('link', { name: 'Forgot password?' }).click();
  await emailField(page).fill(app.backend.accounts.customer.email);
  await page.getByRole('button', { name: 'Send reset link' }).click();
  await robotCheck(page).getByRole('button', { name: 'I’m not a robot' }).click();
  await page.getByRole('button', { name: 'Got it' }).waitFor();
  expect(requestsTo('/auth/forgot-password/')[0]?.query).toHaveProperty('g_recaptcha_response');

  app.backend.state.featureFlags.recaptcha_auth = false;
  const free = await openLogin();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(free, email, password);
  await tab(free, 'Orders').waitFor();
});

test('a signed-in user’s password is checked only with a passed captcha', async () => {
  const page = await app.open({ as: 'applicant' });
  await page.getByRole('button', { name: 'My application' }).click();
  await page.getByRole('button', { name: /Contact information/ }).click();
  await page.getByRole('button', { name: 'Email' }).click();
  await page.getByRole('button', { name: 'applicant@quorvel.test' }).click();
  await page.getByRole('menuitem', { name: 'Change email' }).click();
  await passwordField(page).fill(app.backend.accounts.applicant.password);
  await page.getByRole('button', { name: 'Proceed' }).click();
  await robotCheck(page).getByRole('button', { name: 'Cancel' }).click();
  await robotCheck(page).getByRole('button').first().waitFor({ state: 'detached' });
  expect(requestsTo('/auth/check-password/')).toEqual([]);

  await page.getByRole('button', { name: 'Proceed' }).click();
  await robotCheck(page).getByRole('button').first().waitFor();
  // The check stays on its own page while a push has opened another one.
  await fromOutside(page, { push: { type: 'order', id: '123' } });
  await robotCheck(page).getByRole('button').first().waitFor({ state: 'detached' });
  await page.goBack();
  await robotCheck(page).getByRole('button', { name: 'I’m not a robot' }).click();
  await page.getByRole('button', { name: 'Save changes' }).waitFor();
  expect(requestsTo('/auth/check-password/')[0]?.body).toHaveProperty('g_recaptcha_response');
});
