import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';

/** The app takes presses that follow each other faster for a double tap. */
const BETWEEN_PRESSES_MS = 350;

const pressed = new WeakMap<Page, number>();
let isUnhurried = false;

/** Journeys press one thing after another as slowly as people do, however fast the machine is. */
export function pressUnhurriedly(anyPage: Page) {
  if (isUnhurried) return;
  isUnhurried = true;
  const locators = Object.getPrototypeOf(anyPage.locator('body')) as Locator;
  const { click } = locators;
  locators.click = async function (this: Locator, options) {
    const since = performance.now() - (pressed.get(this.page()) ?? -Infinity);
    if (since < BETWEEN_PRESSES_MS) await wait(BETWEEN_PRESSES_MS - since);
    await click.call(this, options);
    pressed.set(this.page(), performance.now());
  };
}
