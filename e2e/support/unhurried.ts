import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';

/** The app takes presses that follow each other faster for a double tap. */
const BETWEEN_PRESSES_MS = 350;

/** A button that moves money, ends or declines takes no press before it can have been read. */
const READING_MS = 1100;

const isWeighty = (element: Element) => element.closest('[data-testid=weighty-button]') !== null;

const pressed = new WeakMap<Page, number>();
let isUnhurried = false;

/** Journeys press one thing after another as slowly as people do, however fast the machine is. */
export function pressUnhurriedly(anyPage: Page) {
  if (isUnhurried) return;
  isUnhurried = true;
  const locators = Object.getPrototypeOf(anyPage.locator('body')) as Locator;
  for (const press of ['click', 'dblclick'] as const) {
    const original = locators[press];
    locators[press] = async function (this: Locator, options) {
      const since = performance.now() - (pressed.get(this.page()) ?? -Infinity);
      if (since < BETWEEN_PRESSES_MS) await wait(BETWEEN_PRESSES_MS - since);
      if (!options?.trial && (await this.evaluate(isWeighty, undefined, options))) {
        await original.call(this, { ...options, trial: true });
        await wait(READING_MS);
      }
      await original.call(this, options);
      pressed.set(this.page(), performance.now());
    };
  }
}
