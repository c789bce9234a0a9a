import type { Page } from 'playwright-core';
import { button, field, press as pressButton } from './landmarks';
import { pageTime } from './settled';

const SCROLLED_MS = 300;

/** The form scrolls soon after a step has opened, and a press during that is lost. */
export const scrolled = (page: Page) => pageTime(page, SCROLLED_MS);

export async function press(page: Page, name: string | RegExp) {
  await scrolled(page);
  await pressButton(page, name);
}

/** Chooses one of the options that lie open. */
export async function pick(page: Page, name: string | RegExp) {
  const option = page.getByRole('radio', { name, exact: true }).first();
  await option.waitFor();
  await scrolled(page);
  await option.click();
}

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
