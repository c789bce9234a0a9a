import type { Page } from 'playwright-core';
import { notify } from '../../../backend/notifications/notify';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import {
  button,
  field,
  fillInBankAccount,
  isOff,
  openPayoutAccounts,
  option,
  returnToApp,
  tab,
  uploadFiles,
} from '../../support/landmarks';

const app = openJourneys();

async function openWritersAccounts() {
  const page = await app.open({ as: 'writer' });
  await openPayoutAccounts(page);
  return page;
}

/** Chooses a kind of account and passes the check of the password. */
async function addNew(page: Page, kind: string, person: 'writer' | 'applicant') {
  await button(page, 'Add new').click();
  await option(page, kind).click();
  await field(page, 'Password').fill(app.backend.accounts[person].password);
  await button(page, 'Proceed').click();
}

test('an applicant adds an account, proves it and comes back to the application', async () => {
  const page = await app.open({ as: 'applicant' });
  await button(page, 'My application').click();
  await button(page, /^To do Payment account: /).click();

  await addNew(page, 'Bank card', 'applicant');
  await field(page, 'Card number').pressSequentially('4242424242424242');
  await field(page, 'Exp. date').pressSequentially('1149');
  await field(page, 'Cardholder name').fill('Maya Lindqvist');
  await button(page, 'Next').click();
  await button(page, 'Country: United States').click();
  await field(page, 'Search').fill('swed');
  await page.getByText(/^\+46 - Sweden/).click();
  await field(page, 'City').fill('Malmö');
  await field(page, 'Address').fill('Storgatan 14');
  await button(page, 'Add').click();
  await button(page, 'Got It').click();

  await button(page, 'Bank card 4242 Unverified').click();
  await option(page, 'Account verification').click();
  await page.getByText('Visa', { exact: true }).waitFor();
  await page.getByText('**** **** 4242').waitFor();
  await uploadFiles(page, 'Card with passport.jpg');
  await page.getByText('Size: 9.0 bytes').waitFor();

  await button(page, 'Go back').click();
  await button(page, 'Bank card 4242 Pending').waitFor();
  await button(page, 'View Application').click();
  await button(page, /^In review Payment account: /).waitFor();
  expect(app.accountOf('applicant').payoutAccounts).toMatchObject([
    { billing_info: { country_code: 'se', exp_date: '11/49', billing_city: 'Malmö' } },
  ]);

  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  const secrets = ['4242 4242', '11/49', app.backend.accounts.applicant.password];
  const traces = kept + JSON.stringify(app.backend.requests);
  expect(secrets.filter((secret) => traces.includes(secret))).toEqual([]);
});

test('a writer adds an account, makes it the primary one and deletes another', async () => {
  const page = await openWritersAccounts();
  await addNew(page, 'M-Pesa', 'writer');
  await button(page, 'Dial code 233').click();
  await field(page, 'Search').fill('keny');
  await page.getByText('254 - Kenya').click();
  await field(page, /phone number/).fill('0712 345 678');
  await button(page, 'Add').click();
  // The country where the owner lives may differ from that of the phone number.
  await button(page, 'Country: Ghana (Gaana)').click();
  await field(page, 'Search').fill('tanz');
  await page.getByText(/^255 - Tanzania/).click();
  await field(page, 'Name').fill('Daniel Osei');
  await field(page, 'City').fill('Nairobi');
  await field(page, 'Address').fill('Ngong Road 12');
  await field(page, /Postal/).fill('00200');
  await button(page, 'Add').click();
  await button(page, 'M-Pesa 254712345678 Unverified').waitFor();

  app.happen('writer', 'payoutAccounts');
  await tab(page, 'Jobs').click();
  await tab(page, 'Account').click();
  // The primary account is the one that cannot be pressed.
  const makePrimary = async () => {
    await button(page, /^M-Pesa .* Verified/).click();
    await option(page, 'Set as primary').click();
  };
  const path = /set-as-primary/;
  app.backend.faults.add({ path, times: 1, status: 500 });
  await makePrimary();
  await page.getByText('Something went wrong').waitFor();
  expect(await button(page, /^PayPal/).count()).toBe(0);
  // The request may have been handled or not: the app finds out when the connection is back.
  const answer = app.backend.faults.hold({ path, drop: 'middle' });
  await makePrimary();
  await until(() => app.backend.requests.filter((sent) => path.test(sent.path)).length === 2);
  const reread = app.backend.faults.add({
    method: 'GET',
    path: /payment-accounts/,
    drop: 'before',
  });
  answer();
  await page.getByText('Connection error').waitFor();
  reread();
  app.backend.stream.drop();
  await returnToApp(page);
  await button(page, /^PayPal/).waitFor();

  const deleteCard = async () => {
    await button(page, /^Bank card/).click();
    await option(page, 'Delete account').click();
  };
  const reconnect = app.backend.faults.add({ method: 'DELETE', path: /./, drop: 'before' });
  // The same message may still be there from before.
  const lost = page.waitForEvent('requestfailed', (request) => request.method() === 'DELETE');
  await deleteCard();
  await lost;
  await page.getByText('Connection error').waitFor();
  reconnect();
  // Only the reply is lost: the card is gone all the same.
  app.backend.faults.add({ method: 'DELETE', path: /./, times: 1, drop: 'middle' });
  const looked = page.waitForResponse(
    (reply) => /payment-accounts\/\d+\/$/.test(reply.url()) && reply.status() === 404,
  );
  await deleteCard();
  await looked;
  await button(page, /^Bank card/).waitFor({ state: 'detached' });
  expect(app.accountOf('writer').payoutAccounts).toMatchObject([
    { system_name: 'paypal', primary: false },
    { payment_info: '254712345678', primary: true },
  ]);
});

test('a changed card is saved once its second step was read, also when only the answer is lost', async () => {
  const card = app.accountOf('writer').payoutAccounts[1]!;
  Object.assign(card, { state: 'unverified', state_title: 'Unverified' });
  const page = await openWritersAccounts();
  await button(page, /^Bank card/).click();
  await option(page, 'Edit account info').click();
  await field(page, 'Cardholder name').fill('Daniel K Osei');
  await button(page, 'Next').click();
  await field(page, 'City').fill('Kumasi ');
  // Meanwhile the address is changed on another phone.
  card.billing_info = { ...card.billing_info, billing_address: '7 Harper Road' };
  app.backend.faults.add({ method: 'PUT', path: /update-billing-info/, times: 1, drop: 'middle' });
  await button(page, 'Proceed').click();
  await page.getByRole('heading', { name: 'Accounts' }).waitFor();
  expect(card.billing_info).toMatchObject({
    holder_name: 'Daniel K Osei',
    billing_city: 'Kumasi',
    billing_address: '7 Harper Road',
  });
});

test('an account is added once, though its answer was lost and the list could not be read', async () => {
  const page = await openWritersAccounts();
  await addNew(page, 'PayPal', 'writer');
  // The writer has another account whose address ends in the same way.
  await field(page, /mail/).fill('dr.daniel.osei@example.com');
  const path = '/billing/payment-accounts/';
  const answer = app.backend.faults.hold({ method: 'POST', path, drop: 'middle' });
  await button(page, 'Add').click();
  await until(() =>
    app.backend.requests.some((sent) => sent.method === 'POST' && sent.path === path),
  );
  const reconnect = app.backend.faults.add({ method: 'GET', path, drop: 'before' });
  answer();
  await page.getByText('We are checking whether it went through').waitFor();
  reconnect();
  await button(page, 'Got It').click();
  await button(page, 'PayPal dr.daniel.osei@example.com Unverified').waitFor();
  const added = app
    .accountOf('writer')
    .payoutAccounts.filter(({ payment_info }) => payment_info === 'dr.daniel.osei@example.com');
  expect(added).toHaveLength(1);
});

test('an account added on the way from a notification leads back to the balance', async () => {
  const page = await app.open({ as: 'writer' });
  const template = 'FINE_WRITER_APPROVE_USER_NOTIFICATION_WITHOUT_ORDER';
  notify(app.backend, app.accountOf('writer'), template, { fine_amount: 500 });
  await tab(page, 'Notifications').click();
  await page.getByText('You were fined.').click();
  await button(page, 'Payment accounts').click();
  await addNew(page, 'PayPal', 'writer');
  await field(page, /mail/).fill('daniel@pay.example');
  await button(page, 'Add').click();
  await button(page, 'Got It').click();
  await button(page, 'PayPal daniel@pay.example Unverified').waitFor();
  await button(page, 'Go back').click();
  await page.getByRole('heading', { name: 'Your balance' }).waitFor();
});

test('a refused form keeps what was typed and leads back to what is wrong', async () => {
  const page = await openWritersAccounts();
  await addNew(page, 'Bank account', 'writer');
  await fillInBankAccount(page);

  const path = '/billing/payment-accounts/';
  const reconnect = app.backend.faults.add({ method: 'GET', path, drop: 'before' });
  await button(page, 'Add').click();
  await page.getByText('Connection error').waitFor();
  reconnect();
  const message = { payment_info: ['This is no valid IBAN.'] };
  app.backend.faults.add({ method: 'POST', path, times: 1, status: 400, body: { message } });
  await button(page, 'Add').click();
  await page.getByText('This is no valid IBAN.').waitFor();
  const number = field(page, /IBAN/);
  expect(await number.inputValue()).toBe('GB29 NWBK 6016 1331 9268 18');
  expect(await isOff(button(page, 'Add'))).toBe(true);

  await number.press('End');
  await number.press('Backspace');
  await number.pressSequentially('9');
  await button(page, 'Add').click();
  expect(await field(page, 'Address').inputValue()).toBe('1 Princes Street');
  await field(page, 'Address').pressSequentially(', EC2', { delay: 100 });
  await button(page, 'Add').click();
  await button(page, 'Got It').click();
  await button(page, /^Bank account GB29 .* 19 Unverified/).waitFor();
});
