import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, fromOutside, tab } from '../../support/landmarks';
import { describePaper, instruct, nameTopic, pick, press } from '../../support/orderForm';

const app = openJourneys();

const saved = (topic: string) => app.backend.state.orders.find((order) => order.topic === topic);

test('a draft goes on another day, and nothing of it is lost with the connection', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Place order').click();
  await describePaper(page);
  await press(page, 'Skip');
  const restore = app.backend.faults.add({ path: /^\/order\/draft/, drop: 'before' });
  await nameTopic(page, 'Tides');
  await page.getByText(/Connection error/).waitFor();
  await press(page, 'Close');
  await press(page, 'Save draft');
  restore();

  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).waitFor();
  await page.goto(app.backend.origin);
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  await pick(page, 'History');
  await instruct(page, 'Two sides.');
  await press(page, 'Close');
  await press(page, 'Save draft');
  await until(() => saved('Tides')?.description === 'Two sides.');

  await button(page, /^Tides/).click();
  await press(page, 'Skip');
  // A push about the draft leads back to its form, also from a page over that.
  await fromOutside(page, { push: { type: 'chat', id: '40344', chat_id: '62001' } });
  await page.getByRole('heading', { name: /40344$/ }).waitFor();
  await fromOutside(page, { push: { type: 'order', id: String(saved('Tides')?.id) } });
  // Changes in the open step are saved before the draft is submitted, as they may change the price.
  await button(page, /^Add-ons/).click();
  await page.getByRole('switch', { name: 'Early draft' }).click();
  await press(page, 'Submit to writers');
  await button(page, /^Add-ons Early draft/).waitFor();

  const refuse = app.backend.faults.add({ path: /^\/order\/draft/, status: 503 });
  await button(page, /^Select order visibility/).click();
  await page.getByRole('tab', { name: 'Private order' }).click();
  await press(page, 'Submit to writers');
  await button(page, /^Select order visibility Private order/).waitFor();
  await press(page, 'Submit to writers');
  await page.getByText('Something went wrong...').waitFor();
  expect(saved('Tides')?.status).toBe('DRAFT');
  refuse();
  await press(page, 'Submit to writers');
  const placed = saved('Tides');
  await page.getByRole('heading', { name: `Order ${placed?.id}` }).waitFor();
  expect(placed).toMatchObject({ status: 'BIDDING', is_private: true });
});
