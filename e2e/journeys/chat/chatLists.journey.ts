import type { Page } from 'playwright-core';
import { hire } from '../../../backend/bidding/hire';
import { moderateLock, readUpTo, say } from '../../../backend/chats/messages';
import { WITH_BIDS } from '../../../backend/records/seededOrders';
import { say as sayIn } from '../../support/chat';
import { openJourneys } from '../../support/journey';
import { button, field, returnToApp, tab } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys();

const WITH_WRITER = 62001;
const ABOUT_BID = 62003;

const chatOf = (id: number) => {
  const chat = app.backend.state.chats.find((one) => one.id === id);
  if (!chat) throw new Error(`No chat ${id}`);
  return chat;
};
const writerSays = (id: number, text: string) =>
  say(app.backend, chatOf(id), { senderId: app.backend.accounts.writer.id, text });

/** How many chats hold something new, as the tab and the list of active ones say. */
async function countsAre(page: Page, count: number) {
  await page.getByRole('tab', { name: `${count} Chat`, exact: true }).waitFor();
  await page.getByRole('tab', { name: `Active ${count}`, exact: true }).waitFor();
}

test('the tab, its lists and the open chat count the same messages, also after a gap', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Chat').click();
  await countsAre(page, 2);

  // Both chats about the bids on an order stand behind one row.
  writerSays(ABOUT_BID, 'CINAHL it is.');
  await countsAre(page, 3);
  await button(page, /#40340 .* CINAHL it is\. 2$/).click();
  await button(page, /^Dr\. Osei .* CINAHL it is\. 1$/).waitFor();
  app.backend.stream.silence(true);
  writerSays(ABOUT_BID, 'Shall I start?');
  app.backend.stream.silence(false);
  app.backend.stream.drop();
  await returnToApp(page);
  await button(page, /^Dr\. Osei .* Shall I start\? 2$/).waitFor();
  await page.goBack();

  app.backend.stream.silence(true);
  writerSays(WITH_WRITER, 'The first chapter is there.');
  app.backend.stream.silence(false);
  app.backend.stream.drop();
  await returnToApp(page);
  await button(page, /#40344 .* The first chapter is there\. 2$/).click();
  await field(page, 'Message').fill('Great,\nI will read it');
  await page.goBack();
  await button(page, /#40344 .* Draft: Great, I will read it$/).waitFor();
  await countsAre(page, 2);
});

test('a row shows what was written without a line until that has arrived, and "Logout" asks', async () => {
  const page = await app.open({ as: 'customer' });
  // A browser has to be online to load a page for the first time.
  await tab(page, 'More').click();
  await button(page, 'Logout').waitFor();
  await tab(page, 'Chat').click();
  await button(page, /#40344/).click();
  await field(page, 'Message').waitFor();
  await page.context().setOffline(true);
  app.backend.chatSockets.drop(app.backend.accounts.customer.id);
  await sayIn(page, 'Use APA, please');
  await page.goBack();
  await button(page, /#40344 .* Draft: Use APA, please$/).waitFor();
  await tab(page, 'More').click();
  await button(page, 'Logout').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await tab(page, 'Chat').click();
  await page.context().setOffline(false);
  await button(page, /#40344 .* (?<!Draft: )Use APA, please Sent$/).waitFor();
});

test('chats about bids tell what was read there, and their row what was not sent', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Chat').click();
  await button(page, /#40340/).click();
  await button(page, /CINAHL/).click();
  await field(page, 'Message').fill('One more thing');
  await page.goBack();
  const own = button(page, /CINAHL/);
  await own.getByRole('img', { name: 'Sent' }).waitFor();
  const chat = chatOf(ABOUT_BID);
  readUpTo(app.backend, chat, app.backend.accounts.writer.id, chat.messages.at(-1)?.id ?? 0);
  await own.getByRole('img', { name: 'Read' }).waitFor();
  await page.goBack();
  await button(page, /#40340 .* Draft: One more thing/).waitFor();

  // A closed chat no longer shares a row with the others of its order.
  moderateLock(app.backend, chat, true);
  await page.getByRole('tab', { name: 'Closed' }).click();
  await button(page, /#40340 .* Draft: One more thing/).click();
  await own.waitFor();
  await settled(page);
  expect(await page.getByText('Aisha N.', { exact: true }).count()).toBe(0);
});

test('a writer who was not chosen finds the chat among the closed ones, and its order closed', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Chat').click();
  await button(page, /^Bidding #40340/).waitFor();
  const { state } = app.backend;
  const order = state.orders.find(({ id }) => id === WITH_BIDS);
  const bid = state.bids.find(
    ({ order_id, writerId }) => order_id === WITH_BIDS && writerId === 2014,
  );
  if (!order || !bid) throw new Error('There is nobody else to hire');
  hire(app.backend, app.accountOf('customer'), order, bid);
  await page.getByRole('tab', { name: 'Closed' }).click();
  await button(page, /^Closed #40340/).waitFor();
});

test('a chat that is closed moves to the others, and a new one comes in', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Chat').click();
  await button(page, /#40344/).waitFor();
  moderateLock(app.backend, chatOf(WITH_WRITER), true);
  await button(page, /#40344/).waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Closed' }).click();
  await button(page, /#40344/).waitFor();
});
