import type { Page } from 'playwright-core';
import { devEvents } from '../../../backend/devPages/events';
import { openJourneys } from '../../support/journey';
import { button } from '../../support/landmarks';
import { settled, wheelTo } from '../../support/settled';

const app = openJourneys({ orders: 60 });

const openList = async (screen: Page, name: RegExp) => {
  await screen.getByRole('tab', { name }).click();
  // The other lists have the same buttons, so this one has to be selected first.
  await screen.getByRole('tab', { name, selected: true }).waitFor();
};
const cards = (screen: Page) => screen.getByRole('button', { name: /English/ });
const unread = (screen: Page) => screen.getByRole('button', { name: /^New .*English/ });
const topicsOf = (screen: Page) =>
  cards(screen).evaluateAll((rows) => rows.map((row) => row.textContent ?? ''));

async function scrollTo(screen: Page, topic: string) {
  const card = button(screen, new RegExp(topic));
  await cards(screen).first().hover();
  await wheelTo(screen, card, 400);
  return card;
}

test('a customer finds an order at the end of a long list, and the counters agree', async () => {
  const screen = await app.open({ as: 'customer' });
  await openList(screen, /^Closed 1$/);
  await cards(screen).first().waitFor();
  expect(await unread(screen).count()).toBe(1);
  await openList(screen, /^Drafts \(2\)$/);
  await button(screen, /Loneliness after retirement/).waitFor();
  expect(await cards(screen).count()).toBe(2);

  await openList(screen, /^Active/);
  await button(screen, /^Sort by/).click();
  await screen.getByRole('radio', { name: 'Deadline (Ascending)' }).click();
  await settled(screen);
  await button(screen, /^Night shifts and the memory of students/).waitFor();

  const card = await scrollTo(screen, 'Heat waves and the elderly');
  // Rows out of sight are not there once the list has come to rest.
  await cards(screen).nth(24).waitFor({ state: 'detached' });
  await card.click();
  await screen.getByRole('heading', { name: /^Order \d+$/ }).waitFor();
  // Nor are they drawn while an order covers the list. The other lists contain some such rows, too.
  await screen.getByText('English (US)').nth(44).waitFor({ state: 'detached' });
});

/** Somebody places an order like this one. */
function placeOneLike(topic: string) {
  const model = app.backend.state.orders.find((order) => order.topic === topic);
  devEvents.newOrder.happen(app.backend, app.accountOf('writer'), model?.id);
}

test('a writer filters the available orders for good and lets new ones in', async () => {
  const history = 'Did the printing press make the Reformation?';
  const screen = await app.open({ as: 'writer' });
  await button(screen, 'Filter').click();
  await button(screen, 'Subject').click();
  await screen.getByRole('checkbox', { name: 'History', exact: true }).click();
  await button(screen, 'Apply').click();
  await button(screen, /^Subject 1/).waitFor();
  await button(screen, 'Apply').click();
  await button(screen, /^Filter 1$/).waitFor();
  await screen.getByRole('dialog').waitFor({ state: 'detached' });
  const before = await cards(screen).count();

  placeOneLike('Nurse-led clinics for heart failure');
  placeOneLike(history);
  const news = button(screen, /^Show new orders/);
  await news.waitFor();
  expect(await news.textContent()).toBe('Show new orders1');
  expect(await cards(screen).count()).toBe(before);
  await news.click();
  await news.waitFor({ state: 'detached' });
  await settled(screen);
  expect(await cards(screen).count()).toBe(before + 1);

  await screen.reload();
  await button(screen, /^Filter 1$/).waitFor();
  await settled(screen);
  expect(await topicsOf(screen)).toHaveLength(before + 1);
});

test('an order that comes in moves nothing for a customer who has scrolled on', async () => {
  const screen = await app.open({ as: 'customer' });
  const read = await scrollTo(screen, 'City noise and attention in class');
  await settled(screen);
  const { state, accounts } = app.backend;
  const { id = 0 } =
    state.orders.find((row) => row.status === 'DRAFT' && row.customerId === accounts.customer.id) ??
    {};
  const place = await read.boundingBox();
  const readAgain = screen.waitForResponse((reply) => /customer\/list\/.*opened/.test(reply.url()));
  await screen.evaluate(async (draft) => {
    const authorization = `Bearer ${localStorage.getItem('access_token')}`;
    const method = 'PUT';
    await fetch(`/api/order/bidding/create/${draft}/`, { method, headers: { authorization } });
  }, id);
  await (await readAgain).finished();
  const drawn = 'new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn, 300)))';
  await screen.evaluate(drawn);
  expect(await read.boundingBox()).toEqual(place);
});
