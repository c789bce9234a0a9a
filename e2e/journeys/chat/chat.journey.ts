import type { Page } from 'playwright-core';
import { moderateLock, readUpTo } from '../../../backend/chats/messages';
import { biddingEvents } from '../../../backend/devPages/biddingEvents';
import { WITH_BIDS } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { CHAT, openChat, say } from '../../support/chat';
import { openJourneys } from '../../support/journey';
import { button, pickFiles, field, fileCard, tab } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys();

const OTHER_BID = 62002;
const BID = 62003;

/** The last one on the page: a list further down the stack may show the text, too. */
const said = (page: Page, text: string) => page.getByText(text, { exact: true }).last();

test('a customer and a writer see each other typing, and what was sent and read', async () => {
  const customer = await app.open({ as: 'customer' });
  await openChat(customer);
  await say(customer, 'Yes, please begin!');
  const ticks = (name: string) => customer.getByRole('img', { name, exact: true });
  await ticks('Sent').waitFor();

  const writer = await app.open({ as: 'writer' });
  await openChat(writer);
  await said(writer, 'Yes, please begin!').waitFor();
  await ticks('Sent').waitFor({ state: 'detached' });
  // The notice disappears after three seconds.
  await Promise.all([
    customer.getByText('Dr. Osei is typing...').waitFor(),
    field(writer, 'Message').fill('I have just'),
  ]);
  await say(writer, 'I have just begun.');
  await said(customer, 'I have just begun.').waitFor();
  await writer.getByRole('img', { name: 'Read', exact: true }).last().waitFor();
});

test('a file arrives with its message and opens', async () => {
  const customer = await app.open({ as: 'customer' });
  const writer = await app.open({ as: 'writer', theme: 'dark' });
  await openChat(customer);
  await openChat(writer);
  await button(writer, 'Attach files').click();
  await button(writer, 'Upload from device').click();
  await pickFiles(writer, 'Risk scales.jpg');
  await button(writer, 'Send').click();
  // Small files are downloaded by themselves. Before that, a tap would only download the file.
  await customer.getByText('Size: 9.0 bytes').waitFor();
  await until(() => app.backend.requests.some(({ path }) => path.includes('/getlink/')));
  await settled(customer);
  const opened = customer.waitForEvent('popup');
  await fileCard(customer, 'Risk scales.jpg').click();
  await (await opened).close();
});

test('what is written while the line is away arrives once, though its chat was left', async () => {
  const customer = await app.open({ as: 'customer' });
  const writer = await app.open({ as: 'writer' });
  await openChat(customer);
  await openChat(writer);
  await customer.context().setOffline(true);
  app.backend.chatSockets.drop(app.backend.accounts.customer.id);
  const texts = ['One more thing:', 'the home has 64 beds,', 'not 46.'];
  for (const text of texts) await say(customer, text);
  await said(customer, 'not 46.').waitFor();
  await customer.goBack();
  await customer.context().setOffline(false);

  await said(writer, 'not 46.').waitFor();
  await openChat(customer);
  await said(customer, 'not 46.').waitFor();
  const chat = app.backend.state.chats.find(({ id }) => id === CHAT);
  expect(chat?.messages.slice(-3).map(({ text }) => text)).toEqual(texts);
  for (const page of [customer, writer]) {
    for (const text of texts) expect(await page.getByText(text, { exact: true }).count()).toBe(1);
  }
});

test('a customer hires from the chat about a bid', async () => {
  const writer = await app.open({ as: 'writer' });
  await tab(writer, 'Chat').click();
  await button(writer, `Bidding #${WITH_BIDS}`).waitFor();
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Chat').click();
  await button(page, new RegExp(`#${WITH_BIDS}`)).click();
  await button(page, /^Dr\. Osei/).click();
  await button(page, /^Hire by/).waitFor();

  // The chat is closed, and reopened while the phone is offline.
  const talk = app.backend.state.chats.find(
    ({ orderId, writerId }) => orderId === WITH_BIDS && writerId === app.backend.accounts.writer.id,
  );
  if (!talk) throw new Error('There is no chat about this bid');
  moderateLock(app.backend, talk, true);
  await button(page, /^Hire by/).waitFor({ state: 'detached' });
  await page.context().setOffline(true);
  app.backend.chatSockets.drop();
  moderateLock(app.backend, talk, false);
  await page.context().setOffline(false);
  await button(page, /^Hire by/).click();
  await page.getByRole('button', { name: 'Hire writer' }).last().click();
  await button(page, 'Got It').click();
  await page.getByRole('heading', { name: `Order ${WITH_BIDS}` }).waitFor();
  await button(writer, `In Progress #${WITH_BIDS}`).waitFor();

  // Another phone reads a chat with a writer who was not hired. "Chat" still opens the one with the
  // hired writer.
  const other = app.backend.state.chats.find(({ id }) => id === OTHER_BID);
  const { customer } = app.backend.accounts;
  if (other) readUpTo(app.backend, other, customer.id, other.messages.at(-1)?.id ?? 0);
  await settled(page);
  await page.getByRole('button', { name: /^Chat/ }).last().click();
  await said(page, 'CINAHL, if possible.').waitFor();
  await page.goBack();

  // The list of the bids' chats is still there, and the bid is as open as before.
  await page.goBack();
  const asked = page.waitForResponse(/\/profile\/\d+\/$/);
  await button(page, /^Dr\. Osei/).click();
  await field(page, 'Message').waitFor();
  await asked;
  await settled(page);
  expect(await button(page, /^Hire by/).count()).toBe(0);
});

test('a writer who is hired while the chat is open can attach files', async () => {
  const writer = await app.open({ as: 'writer' });
  await openChat(writer, BID, WITH_BIDS);
  await settled(writer);
  biddingEvents.hiring.happen(app.backend, app.accountOf('writer'), WITH_BIDS);
  await button(writer, 'Attach files').waitFor();
});

test('an applicant is interviewed', async () => {
  const page = await app.open({ as: 'applicant' });
  await tab(page, 'Chat').waitFor();
  app.happen('applicant', 'applicationInterview');
  await tab(page, 'Chat').click();
  await button(page, /Interview/).click();
  await page.getByRole('heading', { name: 'Interview' }).waitFor();
  await say(page, 'Tomorrow at ten?');
  app.happen('applicant', 'message');
  await said(page, 'Do you have a minute?').waitFor();
  expect(await button(page, 'Attach files').count()).toBe(0);
});
