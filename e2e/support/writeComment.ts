import type { Page } from 'playwright-core';
import { button, field } from './landmarks';

export const COMMENT = 'Nothing has come for a week, and nobody answers my questions in the chat.';

/** Says more about the reason that was chosen. */
export async function writeComment(page: Page, text = COMMENT) {
  await button(page, /^Please describe your issue/).click();
  await field(page, /^Please describe your issue/)
    .last()
    .fill(text);
  await button(page, 'Apply').click();
}
