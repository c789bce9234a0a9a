import type { Page } from 'playwright-core';
import { button, field } from './landmarks';

export const COMMENT = 'Nothing has come for a week, and nobody answers my questions in the chat.';

/** Writes a comment on the chosen reason. */
export async function writeComment(page: Page, text = COMMENT) {
  await button(page, /^Please describe your issue/).click();
  await field(page, /^Please describe your issue/)
    .last()
    .fill(text);
  await button(page, 'Apply').click();
}
