import type { Page } from 'playwright-core';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, isOff, openOrder, tab, welcome } from '../../support/landmarks';
import type { Person } from '../../support/session';
import { settled } from '../../support/settled';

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
      /^Position in rating 1$/,
      /^Help Center/,
      /^My application/,
      /^Feedback/,
      /^Rules/,
      /^Settings/,
      /^Logout/,
    ],
  ],
  ['applicant', 'Account', [/^My application/, /^Rules/, /^Settings/, /^Logout/]],
])('the account menu: %s', async (person, tabName, rows) => {
  const page = await app.open({ as: person });
  await tab(page, tabName).click();
  await page.getByText(app.accountOf(person).profile.nickname).waitFor();
  await settled(page);
  const menu = await menuOf(page);
  rows.forEach((row, place) => expect(menu[place]).toMatch(row));
});

test('money that arrives and the end of a limit are seen at once', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Account').click();
  await button(page, 'Balance $974.31').waitFor();
  await button(page, /Bidding limit: 4\/15/).waitFor();
  app.happen('writer', 'money', 'biddingLimit', 'probation');
  await button(page, 'Balance $999.31').waitFor();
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
  await until(() => app.accountOf('customer').user.night_mode === 'dark');
  await page.reload();
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await dark.waitFor();
  expect(await dark.isChecked()).toBe(true);
});

test('"Logout" saves what the server lacks, and asks when it cannot', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  const mend = app.backend.faults.add({ method: 'PUT', path: /account/, status: 503 });
  await page.getByRole('switch', { name: 'Dark mode' }).click();
  await page.goBack();
  await button(page, 'Logout').click();
  await page.getByRole('alertdialog').getByText('Not everything is saved yet').waitFor();
  await button(page, 'Cancel').click();
  mend();
  await button(page, 'Logout').click();
  await welcome(page).waitFor();
  expect(app.accountOf('customer').user.night_mode).toBe('dark');
});

test('a customer changes the name that writers read, and a writer reads it', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'More').click();
  await button(page, /Public profile/).click();
  await button(page, 'Edit profile').click();
  const name = page.getByRole('textbox', { name: 'Enter your name' });
  await name.fill('amy');
  expect(await isOff(button(page, 'Save edits'))).toBe(true);
  await name.fill('amy_of_the_second_floor_left');
  await page.getByText('25 / 25').waitFor();
  // The server takes the name, and its reply is lost.
  app.backend.faults.add({ method: 'PUT', path: '/profile/', times: 1, drop: 'middle' });
  await button(page, 'Save edits').click();
  const saved = page.getByRole('heading', { name: 'amy_of_the_second_floor_l' });
  await saved.last().waitFor();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByText('24 ORDERS').waitFor();
  expect(await saved.last().isVisible()).toBe(true);
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await button(page, /^amy_of_the_second_floor_l Public profile/).waitFor();

  const writer = await app.open({ as: 'writer' });
  const { id } = app.backend.accounts.customer;
  const order = app.backend.state.orders.find(
    ({ customerId, status }) => customerId === id && status === 'BIDDING',
  );
  await openOrder(writer, order?.id ?? 0);
  await button(writer, /^amy_of_the_second_floor_l/).click();
  await writer.getByRole('heading', { name: 'Customer profile' }).waitFor();
  await writer.getByText('Group therapy for anxiety: a review').waitFor();
  expect(await writer.getByRole('button', { name: /Group therapy|Edit/ }).count()).toBe(0);
});
