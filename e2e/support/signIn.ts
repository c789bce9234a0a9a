import type { Page } from 'playwright-core';

export const emailField = (page: Page) => page.getByRole('textbox', { name: 'Email' });
export const passwordField = (page: Page) => page.getByRole('textbox', { name: 'Password' });

/** Fills in the e-mail form and sends it with the keyboard. */
export async function enterCredentials(page: Page, email: string, password: string) {
  await emailField(page).fill(email);
  await emailField(page).press('Enter');
  await page.keyboard.type(password);
  await page.keyboard.press('Enter');
}
