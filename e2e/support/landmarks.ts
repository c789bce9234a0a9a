import type { Page } from 'playwright-core';

/** What stands on the welcome screen in every state. */
export const welcome = (page: Page) => page.getByText('Sign in/up with email');

/** A tab of the signed-in shell, or the button between them. */
export const tab = (page: Page, name: string) =>
  name === 'Place order'
    ? button(page, name)
    : page.getByRole('tab', { name: new RegExp(`^(\\d+\\+? )?${name}$`) }).first();

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).first();

export const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });

/** A line of a sheet of options. */
export const option = (page: Page, name: string) => page.getByRole('menuitem', { name });

/** What a phone hands to the running app. */
export const fromOutside = (
  page: Page,
  message: { link: string } | { push: Record<string, string> },
) => page.evaluate((data) => new BroadcastChannel('phone').postMessage(data), message);

/** Opens an order as a tapped push does. */
export async function openOrder(page: Page, id: number) {
  const another = page.getByRole('heading', { name: /^Order \d/ });
  await page.getByRole('tab').or(another).first().waitFor();
  await fromOutside(page, { push: { type: 'order', id: String(id) } });
  await page.getByRole('heading', { name: `Order ${id}` }).waitFor();
}

/** The way of a writer to the accounts on which the earnings are paid. */
export async function openPayoutAccounts(page: Page) {
  await tab(page, 'Account').click();
  await button(page, /^Balance/).click();
  await button(page, 'Payment accounts').click();
}

/** Picks small files on a screen that takes some. */
export async function uploadFiles(page: Page, ...names: string[]) {
  await button(page, /^(Upload|Attach) files?$/).click();
  await pickFiles(page, ...names);
}

/** Answers the question where files come from. */
export async function pickFiles(page: Page, ...names: string[]) {
  const chooser = page.waitForEvent('filechooser');
  await option(page, 'Files').click();
  const content = { mimeType: 'image/jpeg', buffer: Buffer.from('A picture') };
  await (await chooser).setFiles(names.map((name) => ({ name, ...content })));
}

/** The card of a file, which is called after it. */
export const fileCard = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name.replaceAll('.', '\\.')}`) }).first();

/** Swipes a file's card aside and presses what appears there. */
export async function deleteFile(page: Page, name: string) {
  // A card that has just been uploaded is drawn anew once the server knows it.
  await fileCard(page, name).hover();
  const box = await fileCard(page, name).boundingBox();
  if (!box) throw new Error(`${name} is not to be seen`);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 60, y, { steps: 5 });
  await page.mouse.move(x - 160, y, { steps: 5 });
  await page.mouse.up();
  await button(page, `Delete ${name}`).click();
}
