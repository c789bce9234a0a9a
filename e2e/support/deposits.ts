import type { Page } from 'playwright-core';
import { balanceOf } from '../../backend/money/balance';
import { book } from '../../backend/money/changes';
import { RUNNING } from '../../backend/records/seededOrders';
import type { openJourneys } from './journey';
import { button, field, openOrder, option } from './landmarks';

/** How the local bank treats each test card. */
export const cards = {
  pays: '4242 4242 4242 4242',
  declined: '4000 0000 0000 0002',
  /** The bank asks whether it is the customer who pays. */
  signed: '4000 0000 0000 3220',
  /** The money comes some seconds later. */
  late: '4000 0000 0000 0077',
};

export const gatewayPage = (page: Page) => page.frameLocator('iframe[title="Payment page"]');

/** Pays out the customer's balance, but for `left` cents. */
export function emptyBalance({ backend, accountOf }: ReturnType<typeof openJourneys>, left = 0) {
  const customer = accountOf('customer');
  const amount = left - balanceOf(customer);
  book(backend, customer, { amount, transaction_type: 'withdraw', description: 'Paid out' });
}

/** Types what to add to a running contract. Returns the field. */
export async function typeFunds(page: Page, dollars: number) {
  await openOrder(page, RUNNING);
  await button(page, 'More actions').click();
  await option(page, 'Add funds').click();
  const amount = field(page, 'Max amount: $3000');
  await amount.fill(String(dollars));
  return amount;
}

/** Wants to add $25 more to a contract than the balance holds, and gets as far as the payment. */
export async function wantFunds(page: Page, balance: number, method?: string) {
  await typeFunds(page, balance / 100 + 25);
  await proceed(page, method);
}

/** Chooses a larger size, and goes on to the payment: another phone has just spent the balance. */
export async function wantSize(page: Page, app: ReturnType<typeof openJourneys>) {
  await openOrder(page, RUNNING);
  await button(page, 'Order details').click();
  await button(page, /^Edit size/).click();
  await button(page, /^More/).click();
  await button(page, 'Confirm & Pay').click();
  await page.getByText('will be withdrawn from your account balance').waitFor();
  emptyBalance(app);
  await button(page, 'Add fund').click();
}

export async function proceed(page: Page, method = 'Bank card') {
  await button(page, 'Deposit & add funds').click();
  await page.getByRole('radio', { name: method }).click();
  await page.getByRole('checkbox').click();
  await button(page, 'Proceed').click();
}

/** Starts on the add-funds screen. */
export async function chooseCard(page: Page) {
  await page.getByRole('radio', { name: 'Bank card' }).click();
  const consent = page.getByRole('checkbox');
  if (!(await consent.isChecked())) await consent.click();
  await button(page, 'Proceed').click();
}

export async function payBySavedCard(page: Page, card: RegExp) {
  await chooseCard(page);
  await page.getByRole('radio', { name: card }).click();
  await button(page, 'Proceed').dblclick();
}

export async function payOnPage(page: Page, card: string) {
  await gatewayPage(page).getByText('Test cards').click();
  await gatewayPage(page).getByText(card).click();
  await gatewayPage(page).getByRole('button', { name: /^Pay/ }).click();
}

export async function payWithNewCard(page: Page, card: string) {
  await button(page, 'Add new card').click();
  await payOnPage(page, card);
}

/** Presses a key, as a test's clicks do not reach a page that was given as HTML text. */
export const approve = (page: Page) =>
  gatewayPage(page).getByRole('button', { name: 'Approve' }).press('Enter');
