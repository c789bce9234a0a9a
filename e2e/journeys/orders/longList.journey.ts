import type { Page } from 'playwright-core';
import { listedOrders } from '../../../backend/orders/lists';
import { openJourneys } from '../../support/journey';
import { button, returnToApp } from '../../support/landmarks';
import { settled, wheelTo } from '../../support/settled';

const app = openJourneys({ orders: 300 });

const paper = (screen: Page, order?: { topic: string | null }) =>
  button(screen, new RegExp(`${order?.topic}\\b`));
const paperOf = (topic?: string | null) => Number(/Paper (\d+)/.exec(topic ?? '')?.[1]);

/** The customer's active orders as the server lists them. */
const listed = () =>
  listedOrders(app.backend, app.accountOf('customer'), {
    status: 'opened',
    ordering: '-create_date',
  });

/** The papers on the screen, from top to bottom, and where they stand. */
const visible = (screen: Page) =>
  screen.getByRole('button', { name: /Paper \d/ }).evaluateAll((cards) =>
    cards
      .map((card) => ({ topic: card.textContent, top: card.getBoundingClientRect().top }))
      .filter(({ top }) => top > 0 && top < innerHeight)
      .sort((one, other) => one.top - other.top),
  );

/** All papers of the list, from its first to its last. */
async function readThrough(screen: Page) {
  await wheelTo(screen, paper(screen, listed()[0]), -2000);
  const papers: number[] = [];
  for (let still = 0; still < 5; still += 1) {
    const shown = (await visible(screen)).map(({ topic }) => paperOf(topic));
    const further = shown.slice(shown.lastIndexOf(papers.at(-1) ?? NaN) + 1);
    papers.push(...further);
    if (further.length > 0) still = 0;
    await screen.mouse.wheel(0, 300);
    await settled(screen, 0);
  }
  return papers;
}

test('a gap in the line moves nothing for a customer far down a list, and leaves no gap in it', async () => {
  const { state, stream } = app.backend;
  state.orders.forEach((order, index) => (order.topic = `Paper ${index}`));
  const before = listed();
  const screen = await app.open({ as: 'customer' });
  await paper(screen, before[0]).hover();
  await wheelTo(screen, paper(screen, before[250]), 600);
  await settled(screen);
  const [first, second, ...others] = await visible(screen);

  stream.drop();
  const jumped = state.orders.filter(({ topic }) =>
    [first, second].some((card) => paperOf(card?.topic) === paperOf(topic)),
  );
  jumped.forEach((order) => (order.created = new Date().toISOString()));
  const gone = before.filter((_, index) => index > 30 && index < 270 && index % 15 === 0);
  state.orders = state.orders.filter((order) => !gone.includes(order));
  const models = before.slice(20, 25);
  models.forEach((order, index) =>
    state.orders.push({
      ...order,
      id: 900_000 + index,
      topic: `Paper ${9000 + index}`,
      created: new Date().toISOString(),
    }),
  );
  const readAgain = screen.waitForResponse((reply) => /customer\/list\/.*opened/.test(reply.url()));
  await returnToApp(screen);
  await readAgain;
  await settled(screen);
  expect(await visible(screen)).toEqual(expect.arrayContaining(others));
  expect(await readThrough(screen)).toEqual(listed().map(({ topic }) => paperOf(topic)));
});
