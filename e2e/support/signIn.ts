import type { Page } from 'playwright-core';
import type { openJourneys } from './journey';
import type { Person } from './session';

export const emailField = (page: Page) => page.getByRole('textbox', { name: 'Email' });
export const passwordField = (page: Page) => page.getByRole('textbox', { name: 'Password' });

/** Fills in the e-mail form and sends it with the keyboard. */
export async function enterCredentials(page: Page, email: string, password: string) {
  await emailField(page).fill(email);
  await emailField(page).press('Enter');
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');
}

/** Opens the app for a visitor who signs in by e-mail as that person. */
export async function signInAs(app: ReturnType<typeof openJourneys>, person: Person) {
  const page = await app.open({ path: '/auth/login' });
  const { email, password } = app.backend.accounts[person];
  await enterCredentials(page, email, password || 'any-password');
  return page;
}
