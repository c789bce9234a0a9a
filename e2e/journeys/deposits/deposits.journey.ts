import { balanceOf } from '../../../backend/money/balance';
import { book } from '../../../backend/money/changes';
import { until } from '../../../backend/server/until';
import {
  approve,
  cards,
  chooseCard,
  emptyBalance,
  gatewayPage,
  payBySavedCard,
  payWithNewCard,
  wantFunds,
  wantSize,
} from '../../support/deposits';
import { openJourneys } from '../../support/journey';
import { button, field, openOrder, tab } from '../../support/landmarks';
import { loseAnswer } from '../../support/loseAnswer';
import { enterCredentials } from '../../support/signIn';

const app = openJourneys();
const BIDDING = 40_336;

const balance = () => balanceOf(app.accountOf('customer'));
const deposits = () =>
  app
    .accountOf('customer')
    .transactions.filter(({ id, transaction_type: type }) => id >= 500_000 && type === 'deposit');

test('a writer is hired with money that comes in on the way', async () => {
  emptyBalance(app);
  const page = await app.open({ as: 'customer', theme: 'dark' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  await payBySavedCard(page, /0002/);
  await page.getByText('Payment failed!').waitFor();
  await button(page, 'Try again').click();
  await chooseCard(page);
  await payWithNewCard(page, cards.late);
  await page.getByText('Payment pending!').waitFor();
  await button(page, 'Try again').click();
  // The pending deposit comes in, so the customer does not have to pay again.
  await page.getByText('Your payment has come in').waitFor();
  await button(page, 'Got It').click();
  await chooseCard(page);
  await page.getByText('Your card was not charged').waitFor();
  await page.getByText('Thank you!').waitFor();
  await button(page, 'Got It').click();
  await page.getByText('In Progress', { exact: true }).last().waitFor();
  expect(deposits().map(({ state }) => state)).toEqual(['success', 'error']);
  expect(balance()).toBe(0);

  // Going back opens neither the payment nor the pages of the gateway again.
  await page.goBack();
  await tab(page, 'Orders').waitFor();
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('a hire is paid once, though nobody hears that the money has come in', async () => {
  emptyBalance(app);
  const page = await app.open({ as: 'customer' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  app.backend.faults.add({ path: /\/solid\/deposit\/\d+$/, drop: 'before' });
  await payBySavedCard(page, /4242/);
  await until(() => deposits().length === 1);
  app.backend.state.deposits.forEach((deposit) => (deposit.isTold = true));
  await page.getByText('Payment pending!').waitFor();
  await button(page, 'Try again').click();
  await page.getByText('Thank you!').waitFor();
  expect(deposits()).toHaveLength(1);
  expect(balance()).toBe(0);
});

test('a saved card is charged once, though the answer is lost', async () => {
  emptyBalance(app);
  const page = await app.open({ as: 'customer' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  app.backend.stream.silence(true);
  loseAnswer(app.backend, /solid.deposit.$/);
  await payBySavedCard(page, /4242/);
  await page.getByText('We are checking whether it went through').waitFor();
  await page.getByText('Payment successful!').waitFor();
  expect(deposits()).toHaveLength(1);
});

test('only what is missing is asked for, also after a deposit that was too small', async () => {
  emptyBalance(app, 700);
  const page = await app.open({ as: 'customer' });
  await openOrder(page, BIDDING);
  const price = Number((await button(page, /^Hire by/).textContent())?.split('$')[1]);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  const amount = field(page, /Amount in USD/);
  expect(Number(await amount.inputValue())).toBe(price - 7);
  await amount.fill('5');
  await payBySavedCard(page, /4242/);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  await page.getByText(/is still missing/).waitFor();
  expect(Number(await amount.inputValue())).toBe(price - 12);

  await chooseCard(page);
  const card = page.getByRole('radio', { name: /4242/ });
  await card.click();
  const rest = { amount: price * 100 - 1200, transaction_type: 'deposit', description: 'By phone' };
  book(app.backend, app.accountOf('customer'), rest as Parameters<typeof book>[2]);
  await button(page, 'Proceed').click();
  await page.getByText('Thank you!').waitFor();
  const posted = app.backend.requests.filter(({ path }) => path.endsWith('/solid/deposit/'));
  expect(posted).toHaveLength(1);
});

test('money that goes and comes while the costs of a hire are shown counts', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await page.getByText('will be debited from your Account balance').waitFor();
  emptyBalance(app);
  await page.getByText('Insufficient funds:').waitFor();
  book(app.backend, app.accountOf('customer'), {
    amount: 50_000,
    transaction_type: 'deposit',
    description: 'A late deposit',
  });
  await button(page, 'Hire writer').click();
  await button(page, 'Got It').waitFor();
});

test('a larger size is bought once with money that is signed for at the bank', async () => {
  const page = await app.open({ as: 'customer' });
  await wantSize(page, app);
  await payBySavedCard(page, /3184/);
  // Going back must not leave this screen: the customer would pay again.
  await page.getByText('The transaction is being processed').waitFor();
  await page.goBack();
  await approve(page);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').dblclick();
  await page.getByText('Assignment size updated!').waitFor();
  const bought = app.backend.requests.filter(({ path }) => path.endsWith('/add-quantity/'));
  expect(bought).toHaveLength(1);
  expect(balance()).toBe(0);
});

test('a payment that the end of the session has stopped can be made after signing in', async () => {
  emptyBalance(app);
  const page = await app.open({ as: 'customer' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  await chooseCard(page);
  await page.getByRole('radio', { name: /4242/ }).click();
  app.backend.sessions.clear();
  await button(page, 'Proceed').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sign in' }).click();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await payBySavedCard(page, /4242/);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  await page.getByText('Thank you!').waitFor();
  expect(deposits()).toHaveLength(1);
});

test('a payment whose answer is lost is pending, and goes on when the money is seen', async () => {
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, balance());
  app.backend.faults.add({ path: /(\/solid\/\d+\/done|transactions)\/$/, drop: 'before' });
  await payWithNewCard(page, cards.pays);
  await page.getByText('Payment pending!').waitFor();
  expect(await page.getByText('Payment failed!').count()).toBe(0);
  app.backend.faults.clear();
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  await page.getByText('Successfully added').waitFor();
  expect(balance()).toBe(0);
});

test('nobody pays a second time unasked while a deposit is open', async () => {
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, balance());
  await button(page, 'Add new card').click();
  await gatewayPage(page).getByText('Test cards').waitFor();
  // The app is closed, and the gateway's page with it.
  await page.reload();
  await wantFunds(page, balance());
  await button(page, 'Wait a minute').click();
  expect(deposits()).toHaveLength(1);
  await button(page, 'Proceed').click();
  await button(page, 'Proceed anyway').click();
  await button(page, 'Add new card').click();
  await gatewayPage(page).getByText('Test cards').waitFor();
  expect(deposits()).toHaveLength(2);

  // "Cancel" above the gateway's page ends this deposit.
  await button(page, 'Cancel').click();
  await button(page, 'Add funds').click();
  await until(() => deposits()[0]?.state === 'error');
  expect(deposits()[1]?.state).toBe('pending');

  // The first deposit is still pending, so the customer is asked before the next one.
  const before = balance();
  await button(page, 'Proceed anyway').click();
  await field(page, /Amount in USD/).fill('12.50');
  await page.getByRole('radio', { name: 'Bank card' }).click();
  await page.getByRole('checkbox').click();
  await button(page, 'Proceed').click();
  await button(page, 'Proceed anyway').click();
  await page.getByRole('radio', { name: /4242/ }).click();
  await button(page, 'Proceed').dblclick();
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  const sum = page.getByText(`$${((before + 1250) / 100).toFixed(2)}`);
  await sum.filter({ visible: true }).first().waitFor();
  expect(balance()).toBe(before + 1250);
});
