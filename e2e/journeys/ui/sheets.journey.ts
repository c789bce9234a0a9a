import type { Locator } from 'playwright-core';
import { openJourneys } from '../../support/journey';
import { button, field, tab } from '../../support/landmarks';

const app = openJourneys();

const takesFocus = async (element: Locator) =>
  element
    .page()
    .waitForFunction(
      (node) => node?.contains(document.activeElement),
      await element.elementHandle(),
    );

test('a sheet takes the focus, leaves on Escape from the first moment and gives the focus back', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Writers').click();
  await page.getByRole('link', { name: 'Dr. Osei' }).click();
  await page.getByRole('tab', { name: 'Reviews' }).click();
  const sheet = page.getByRole('dialog');
  const sort = button(page, 'Sort');

  await sort.press('Enter');
  await page.getByRole('radio', { name: 'Newest on top' }).waitFor();
  await takesFocus(sheet);
  // The page behind is out of reach for the keyboard.
  for (let stop = 0; stop < 8; stop++) {
    await page.keyboard.press('Tab');
    const isBehind = () => document.activeElement?.closest('[inert]') != null;
    expect(await page.evaluate(isBehind)).toBe(false);
  }
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  await takesFocus(sort);

  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await sort.click();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });
  await sort.click();
  await page.getByRole('radio', { name: 'Newest on top' }).click();
  await sheet.waitFor({ state: 'detached' });
});

test("the browser's back button closes what lies on top, then goes back a page", async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Writers').click();
  const writer = page.getByRole('link', { name: 'Dr. Osei' });
  await writer.click();
  await page.getByRole('tab', { name: 'Reviews' }).click();
  await button(page, 'Sort').click();
  await page.getByRole('radio', { name: 'Newest on top' }).waitFor();

  await page.goBack();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Reviews' }).waitFor();
  await page.goBack();
  await page.getByRole('tab', { name: 'Reviews' }).waitFor({ state: 'detached' });
  // The focus returns to where it was.
  await takesFocus(writer);

  // Two presses in one moment lead back two pages, and not out of the app.
  await writer.click();
  await page.getByRole('tab', { name: 'Reviews' }).waitFor();
  await page.evaluate(() => {
    history.back();
    history.back();
  });
  await page.getByRole('tab', { name: /Orders$/, selected: true }).waitFor();
});

test('a list loses and finds its rows under a search', async () => {
  const page = await app.open();
  await button(page, 'Write paper').click();
  await button(page, /^Select assignment/).click();
  const essay = page.getByRole('dialog').getByRole('radio', { name: 'Essay (Any Type)' });
  await essay.waitFor();
  const search = field(page, 'Search');
  for (const unknown of ['emma', 'zzz']) {
    await search.pressSequentially(unknown);
    await essay.waitFor({ state: 'detached' });
    await search.fill('');
    await essay.waitFor();
  }
});
