import type { Page } from 'playwright-core';
import { button, field, press } from './landmarks';

export { press };

/** Chooses one of the options that lie open. */
export const pick = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).first().click();

/** Fills in everything that the price depends on. */
export async function describePaper(page: Page) {
  await pick(page, 'Research Paper');
  await pick(page, 'Writing');
  await pick(page, 'College');
  await pick(page, 'English (US)');
  await press(page, 'Save');
  await pick(page, '5 days');
  await press(page, 'Save');
}

export async function nameTopic(page: Page, topic: string) {
  await field(page, 'Name your assignment').fill(topic);
  await press(page, 'Save');
}

export async function instruct(page: Page, text: string) {
  await button(page, /^Describe your assignment/).click();
  await field(page, /^Describe your assignment/)
    .last()
    .fill(text);
  await press(page, 'Apply');
}
