import type { Page } from 'playwright-core';
import { RUNNING } from '../../backend/records/seededOrders';
import { button, field, fromOutside } from './landmarks';

/** The chat of an order in progress, and that order. */
export const CHAT = 62_001;

export const composer = (page: Page) => field(page, 'Message');

/** Opens the chat as a tapped push does. */
export async function openChat(page: Page, chat = CHAT, order = RUNNING) {
  await page.getByRole('tab').first().waitFor();
  await fromOutside(page, { push: { type: 'chat', chat_id: String(chat), id: String(order) } });
  await composer(page).waitFor();
}

export async function say(page: Page, text: string) {
  await composer(page).fill(text);
  await button(page, 'Send').click();
}
