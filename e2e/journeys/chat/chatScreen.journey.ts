import type { Page } from 'playwright-core';
import { say as sayTo } from '../../../backend/chats/messages';
import { WRITER_ID } from '../../../backend/records/people';
import { CHAT, composer, openChat, say } from '../../support/chat';
import { openJourneys } from '../../support/journey';
import { button, option } from '../../support/landmarks';
import { settled, wheelTo } from '../../support/settled';

const app = openJourneys();

/** Drags a message aside, as far as it takes to reply to it. */
async function swipe(page: Page, text: string) {
  const message = page.getByText(text);
  // The list is hidden until it is laid out, and takes no drag before.
  await message.hover();
  const box = await message.boundingBox();
  if (!box) throw new Error(`"${text}" is not to be seen`);
  // Begins on the first words, which the mouse must not select.
  const [x, y] = [box.x + 20, box.y + 8];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 20, y, { steps: 4 });
  await page.mouse.move(x + 70, y, { steps: 4 });
  await page.mouse.up();
}

test('replies are introduced once; a swipe answers a message, and the answer leads to it', async () => {
  const page = await app.open({ as: 'customer', stored: { chat_banner_viewed: '' } });
  await openChat(page);
  await button(page, 'Got It').click();
  await swipe(page, 'The outline is in the files.');
  await page.getByText('Reply to Dr. Osei').waitFor();
  await say(page, 'Yes, begin with them');

  app.happen('customer', ...Array.from({ length: 9 }, () => 'message' as const));
  await page.getByText('Do you have a minute?').nth(8).waitFor();
  await button(page, /^Dr\. Osei\s*The outline is in the files/).click();
  await button(page, 'Go to the latest message').click();
  await composer(page).fill('Half a sentence');
  await page.reload();
  await openChat(page);
  await page.getByRole('textbox').getByText('Half a sentence').waitFor();
  expect(await page.getByText('Exciting Update').count()).toBe(0);
});

test('a moderator hides a message from the other side and closes the chat', async () => {
  const page = await app.open({ as: 'customer' });
  await openChat(page);
  app.happen('customer', 'chatHide');
  await page.getByText('Message was hidden, awaiting review').waitFor();
  expect(await page.getByText('The outline is in the files').count()).toBe(0);
  app.happen('customer', 'chatLock');
  await page.getByText('get in touch with the support team').waitFor();
  expect(await composer(page).count()).toBe(0);
  app.happen('customer', 'chatLock');
  await composer(page).waitFor();
});

test('the older chat talks with the new one', async () => {
  const writer = await app.open({ as: 'writer' });
  await openChat(writer);
  app.backend.state.featureFlags.app_new_chat = false;
  const customer = await app.open({ as: 'customer' });
  await openChat(customer);
  // The notice disappears after three seconds.
  await Promise.all([
    customer.getByRole('status', { name: 'Dr. Osei is typing' }).waitFor(),
    composer(writer).fill('A'),
  ]);
  await say(customer, 'Begin with the scales');
  await writer.getByText('Begin with the scales').waitFor();
  await customer.getByRole('img', { name: 'Read', exact: true }).last().waitFor();

  await customer.getByText('Begin with the scales').click();
  await option(customer, 'Copy text').click();
  await customer.getByText('Text copied').waitFor();
});

test('earlier messages are asked for until they come, and one tap leads back to the very end', async () => {
  const { state, faults } = app.backend;
  const chat = state.chats.find(({ id }) => id === CHAT);
  const [first] = chat?.messages ?? [];
  if (!chat || !first) throw new Error('The chat has no messages');
  const old = Array.from({ length: 150 }, (_, index) => ({
    ...first,
    id: index + 1,
    text: `Old message ${index + 1}`,
    date: new Date(Date.parse(first.date) - (200 - index) * 60_000).toISOString(),
  }));
  chat.messages.unshift(...old);
  const page = await app.open({ as: 'customer' });
  await openChat(page);
  await page.getByText('The outline is in the files.').waitFor();
  await page.mouse.move(190, 400);

  const restore = faults.add({ path: /\/messages\//, status: 503 });
  const again = page.getByText('Load earlier messages');
  await wheelTo(page, again, -1500);
  // Pressed while reading still fails, as the list may read again by itself until it stands still.
  await again.click();
  await again.waitFor();
  restore();
  await again.click();
  const oldest = page.getByText('Old message 1', { exact: true });
  await wheelTo(page, oldest, -1500);

  // Their heights are unknown until they are drawn.
  for (let count = 1; count <= 40; count += 1) {
    const text = 'A long story. '.repeat(1 + ((count * 59) % 150));
    sayTo(app.backend, chat, { senderId: WRITER_ID, text });
  }
  sayTo(app.backend, chat, { senderId: WRITER_ID, text: 'That is all.' });
  await settled(page);
  await button(page, 'Go to the latest message').click();
  await settled(page);
  const newest = await page.getByText('That is all.').boundingBox();
  const foot = await composer(page).boundingBox();
  expect(newest!.y + newest!.height).toBeLessThan(foot!.y);
});

test('a chat with a message that was not sent opens at its end', async () => {
  const chat = app.backend.state.chats.find(({ id }) => id === CHAT);
  const last = chat?.messages.at(-1);
  if (!last) throw new Error('The chat has no messages');
  // Taller than the screen, which the list cannot guess.
  chat?.messages.push({ ...last, id: last.id + 1, text: 'A long story. '.repeat(150) });
  const page = await app.open({ as: 'customer' });
  await openChat(page);
  await page.context().setOffline(true);
  app.backend.chatSockets.drop(app.backend.accounts.customer.id);
  await say(page, 'Not sent yet');
  await page.getByText('Not sent yet').waitFor();
  await page.context().setOffline(false);
  await page.reload();
  await openChat(page);
  await page.getByText('Not sent yet').last().waitFor();
  await settled(page);
  expect(await button(page, 'Go to the latest message').count()).toBe(0);
});
