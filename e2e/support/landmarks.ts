import type { Page } from 'playwright-core';

/** What stands on the welcome screen in every state. */
export const welcome = (page: Page) => page.getByText('Sign in/up with email');

/** A tab of the signed-in shell, or the button between them. */
export const tab = (page: Page, name: string) =>
  page.getByRole(name === 'Place order' ? 'button' : 'tab', { name }).first();
