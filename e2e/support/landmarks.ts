import type { Page } from 'playwright-core';

/** What stands on the welcome screen in every state. */
export const welcome = (page: Page) => page.getByText('Sign in/up with email');

/** A tab of the signed-in shell, or the button between them. */
export const tab = (page: Page, name: string) =>
  page.getByRole(name === 'Place order' ? 'button' : 'tab', { name }).first();

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).first();

export const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });

/** A line of a sheet of options. */
export const option = (page: Page, name: string) => page.getByRole('menuitem', { name });

/** Picks small files on a screen that takes some. */
export async function uploadFiles(page: Page, ...names: string[]) {
  await button(page, 'Upload files').click();
  const chooser = page.waitForEvent('filechooser');
  await option(page, 'Files').click();
  const content = { mimeType: 'image/jpeg', buffer: Buffer.from('A picture') };
  await (await chooser).setFiles(names.map((name) => ({ name, ...content })));
}
