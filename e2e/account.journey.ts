import type { Page } from 'playwright-core';
import { openJourneys } from './support/journey';
import type { Person } from './support/session';
import { button, tab } from './support/landmarks';

const app = openJourneys();

/** The rows of the menu in their order, with the figure that each shows. */
async function menuOf(page: Page) {
  await button(page, 'Settings').waitFor();
  const names = await page.getByRole('button').allInnerTexts();
  const menu = names.map((name) => name.replace(/\s+/g, ' ').trim());
  return menu.slice(menu.findIndex((name) => name.includes('Public profile')) + 1);
}

test.each<[Person, string, RegExp[]]>([
  [
    'customer',
    'More',
    [/^Balance \$297/, /^My promo/, /^Notifications 3/, /^Help/, /^Settings/, /^Logout/],
  ],
  [
    'writer',
    'Account',
    [
      /^Account status: Active Bidding limit: 4\/15/,
      /^Balance \$974/,
      /^Position in rating 17/,
      /^Help Center/,
      /^My application/,
      /^Feedback/,
      /^Rules/,
      /^Settings/,
      /^Logout/,
    ],
  ],
  [
    'applicant',
    'Account',
    [/^My application/, /^Rules/, /^Settings/, /^Logout/],
  ],
])('the account menu of a %s', async (person, tabName, rows) => {
  const page = await app.open({ as: person });
  await tab(page, tabName).click();
  await page.getByText(app.accountOf(person).profile.nickname).waitFor();
  await page.waitForLoadState('networkidle');
  const menu = await menuOf(page);
  rows.forEach((row, place) => expect(menu[place]).toMatch(row));
  expect(menu.length).toBeGreaterThanOrEqual(rows.length);
});

test('money that arrives and the end of a limit are seen at once', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Account').click();
  await button(page, 'Balance $974.31').waitFor();
  await button(page, /Bidding limit: 4\/15/).waitFor();
  app.happen('writer', 'biddingLimit', 'probation');
  await button(page, /On probation.*Bidding limit: 15\/15/).click();
  await page.getByText('Probation due on:').waitFor();
  await page.getByText('2 hours 59 minutes').waitFor();
});

test('the dark mode is kept with the account, also when it could not be sent at first', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  const dark = page.getByRole('switch', { name: 'Dark mode' });
  const reconnect = app.backend.faults.add({ method: 'PUT', path: /account/, drop: 'before' });
  await dark.click();
  await page.getByText('Connection error').waitFor();
  expect(await dark.isChecked()).toBe(true);
  reconnect();
  const isKept = () => localStorage.getItem('user')?.includes('"night_mode":"dark"');
  await page.waitForFunction(isKept);
  expect(app.accountOf('customer').user.night_mode).toBe('dark');
  await page.reload();
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await dark.waitFor();
  expect(await dark.isChecked()).toBe(true);
});
