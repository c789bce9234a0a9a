import type { Locator, Page } from 'playwright-core';

/** The distance in points from the left edge at which a swipe to the left begins. */
const SWIPE_FROM = 220;

/** What stands on the welcome screen in every state. */
export const welcome = (page: Page) => page.getByText('Sign in/up with email');

/** A tab of the signed-in shell, or the button between them. */
export const tab = (page: Page, name: string) =>
  name === 'Place order'
    ? button(page, name)
    : page.getByRole('tab', { name: new RegExp(`^(\\d+\\+? )?${name}$`) }).first();

/**
 * A button that takes a press. If Playwright waited for a disabled one, it would scroll in every
 * direction to reach it, and so turn pages that lie side by side.
 */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, disabled: false }).first();

/** Presses a button of the screen, the sheet or the dialog on top. */
export const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true, disabled: false })
    .filter({ visible: true })
    .last()
    .click();

/** Whether a button takes no press, even after the time that a user needs to read it. */
export const isOff = (target: Locator) =>
  target.click({ trial: true, timeout: 1500 }).then(
    () => false,
    () => true,
  );

export const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });

/** Presses a button that closes its window, at times before the click is reported as done. */
export async function pressToClose(last: Locator) {
  const click = last.click();
  await Promise.all([last.page().waitForEvent('close'), click.catch(() => undefined)]);
}

/** A line of a sheet of options. */
export const option = (page: Page, name: string) => page.getByRole('menuitem', { name });

/** Delivers a link or a tapped push to the running app, as a phone does. */
export const fromOutside = (
  page: Page,
  message: { link: string } | { push: Record<string, string> },
) => page.evaluate((data) => new BroadcastChannel('phone').postMessage(data), message);

/** The user comes back to the app, which then looks at once whether the stream is still there. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/** Opens an order as a tapped push does. */
export async function openOrder(page: Page, id: number) {
  const another = page.getByRole('heading', { name: /^Order \d/ });
  await page.getByRole('tab').or(another).first().waitFor();
  await fromOutside(page, { push: { type: 'order', id: String(id) } });
  await page.getByRole('heading', { name: `Order ${id}` }).waitFor();
}

/** Opens a writer's payout accounts from the account tab. */
export async function openPayoutAccounts(page: Page) {
  await tab(page, 'Account').click();
  await button(page, /^Balance/).click();
  await button(page, 'Payment accounts').click();
}

/** Fills in both steps of a writer's bank account; only "Add" is left to press. */
export async function fillInBankAccount(page: Page) {
  await field(page, /IBAN/).fill('GB29 NWBK 6016 1331 9268 18');
  await button(page, 'Add').click();
  await field(page, 'Your Name').fill('Daniel Osei');
  await field(page, /SWIFT/).fill('NWBKGB2L');
  await field(page, 'City').fill('London');
  await field(page, /Postal/).fill('EC2M 4AA');
  await field(page, 'Address').fill('1 Princes Street');
}

/** Picks small files on a screen that takes some. */
export async function uploadFiles(page: Page, ...names: string[]) {
  await button(page, /^(Upload|Attach) files?$/).click();
  await pickFiles(page, ...names);
}

/** Chooses "Files" as the source, and picks small files with these names. */
export async function pickFiles(page: Page, ...names: string[]) {
  const chooser = page.waitForEvent('filechooser');
  await option(page, 'Files').click();
  const content = { mimeType: 'image/jpeg', buffer: Buffer.from('A picture') };
  await (await chooser).setFiles(names.map((name) => ({ name, ...content })));
}

/** The card of a file, which is called after it. */
export const fileCard = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^(New )?${name.replaceAll('.', '\\.')}`) }).first();

/** Swipes a row aside and presses what appears there. */
export async function swipeAway(page: Page, row: Locator, action: string | RegExp) {
  const behind = button(page, action);
  const isOpen = () =>
    behind.click({ trial: true, timeout: 1000 }).then(
      () => true,
      () => false,
    );
  do {
    // A row that has just come is drawn anew once the server knows it, which ends a swipe.
    await row.hover();
    const { y = 0, height = 0 } = (await row.boundingBox()) ?? {};
    const middle = y + height / 2;
    await page.mouse.move(SWIPE_FROM, middle);
    await page.mouse.down();
    await page.mouse.move(SWIPE_FROM - 60, middle, { steps: 5 });
    await page.mouse.move(SWIPE_FROM - 160, middle, { steps: 5 });
    await page.mouse.up();
  } while (!(await isOpen()));
  await behind.click();
}

export const deleteFile = (page: Page, name: string) =>
  swipeAway(page, fileCard(page, name), `Delete ${name}`);
