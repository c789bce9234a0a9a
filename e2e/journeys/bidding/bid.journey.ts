import { WITHOUT_BIDS, WITH_BIDS } from '../../../backend/records/seededOrders';
import { apiClient } from '../../../backend/server/apiClient';
import { openJourneys } from '../../support/journey';
import { button, openOrder, returnToApp } from '../../support/landmarks';

const app = openJourneys();

function writersBid() {
  const bid = app.backend.state.bids.find(
    ({ order_id, writerId }) =>
      order_id === WITH_BIDS && writerId === app.backend.accounts.writer.id,
  );
  if (!bid) throw new Error('The writer has not bid');
  return bid;
}

test('a customer reads the profile behind a bid, and hires from there', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITH_BIDS);
  await page.getByRole('link', { name: 'Dr. Osei' }).click();
  await page.getByRole('heading', { name: "Writer's Profile" }).waitFor();

  await page.getByRole('tab', { name: 'Reviews' }).click();
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: /^2 stars/ }).click();
  await page.getByText('Half of the sources were older').waitFor();

  // The writer changes the price while the profile is read.
  const bid = writersBid();
  const writer = await apiClient(app.backend, app.backend.accounts.writer);
  await writer.call('PATCH', `/order/bid/${bid.id}/edit/`, { price: 15_000, reason: 3 });
  writer.close();
  await page.getByRole('button', { name: 'Hire by $150.00' }).last().waitFor();

  await button(page, 'Shortlist').last().click();
  await page.getByRole('button', { name: 'Shortlist', pressed: true }).last().waitFor();
  await page
    .getByRole('button', { name: /^Hire by/ })
    .last()
    .click();
  await page.getByRole('dialog').getByRole('button', { name: 'Hire writer' }).click();
  await button(page, 'Got It').click();
  await page.getByText('In Progress', { exact: true }).last().waitFor();
  expect(app.backend.state.orders.find(({ id }) => id === WITH_BIDS)?.contract?.writerId).toBe(
    app.backend.accounts.writer.id,
  );
});

test('the costs of a hire say why they go when the writer takes the bid back', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITH_BIDS);
  const bid = writersBid();
  await button(page, `Hire by $${(bid.price / 100).toFixed(2)}`).click();
  await page.getByText('Contract total is:').waitFor();
  const writer = await apiClient(app.backend, app.backend.accounts.writer);
  await writer.call('POST', `/order/bid/${bid.id}/cancel/`, { reason: 3 });
  writer.close();
  await page.getByText('The writer has canceled this bid').waitFor();
  await page.getByText('Contract total is:').waitFor({ state: 'detached' });
});

test('the costs of a hire are right again after a gap in the line, or go with the bid', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITH_BIDS);
  const bid = writersBid();
  await button(page, `Hire by $${(bid.price / 100).toFixed(2)}`).click();
  const total = page.getByText('Contract total is:');
  await total.waitFor();
  const loseLine = async () => {
    app.backend.stream.drop();
    await returnToApp(page);
  };
  bid.price = 15_050;
  await loseLine();
  // The button takes no press at first: a tap that was under way was meant for the former price.
  const isOpenAtOnce = await page.waitForFunction(() => {
    const sheet = [...document.querySelectorAll('[role="dialog"]')].at(-1);
    if (!sheet?.textContent.includes('$150.50')) return undefined;
    const hire = [...sheet.querySelectorAll('[role="button"], button')].at(-1);
    return hire?.matches(':disabled, [aria-disabled="true"]') ? 'no' : 'yes';
  });
  expect(await isOpenAtOnce.jsonValue()).toBe('no');
  bid.status = 'CANCELED';
  await loseLine();
  await page.getByText('This bid is no longer open').waitFor();
  await total.waitFor({ state: 'detached' });
});

test('a profile that was opened to invite its writer does so, and the list knows', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITHOUT_BIDS);
  await button(page, 'Invite writers').click();
  const osei = page.getByRole('link', { name: 'Dr. Osei' });
  await osei.click();
  await page.getByRole('tab', { name: 'Reviews' }).waitFor();
  await page.getByRole('button', { name: 'Hire Writer' }).last().click();
  await page.getByRole('button', { name: 'Expert invited' }).waitFor();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await osei.waitFor();
  // The profile contains this text, too, and may still be on the page for a moment.
  await page.getByText('Expert invited').first().waitFor();
});
