import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';

/** The app takes presses that follow each other faster for a double tap. */
const BETWEEN_PRESSES_MS = 350;

/** What has just come under the finger takes no press before it can have been read. */
const READING_MS = 1100;
const SAME_PLACE = 30;

interface Press {
  at: number;
  x: number;
  y: number;
}

/** Where a press will hit an element, unless it scrolls first, and what asks to be read there. */
function look(element: Element) {
  const choices = '[role=menuitem], [role=radiogroup], [data-testid=step-button], dialog';
  const { x, y, width, height } = element.getBoundingClientRect();
  const isInView = y >= 0 && y + height <= window.innerHeight;
  return {
    x: x + width / 2,
    y: isInView ? y + height / 2 : NaN,
    isWeighty: element.closest('[data-testid=weighty-button]') !== null,
    isChoice: element.closest(choices) !== null,
  };
}

const last = new WeakMap<Page, Press>();
let isUnhurried = false;

/** Journeys press one thing after another as slowly as people do, however fast the machine is. */
export function pressUnhurriedly(anyPage: Page) {
  if (isUnhurried) return;
  isUnhurried = true;
  const locators = Object.getPrototypeOf(anyPage.locator('body')) as Locator;
  for (const press of ['click', 'dblclick'] as const) {
    const original = locators[press];
    locators[press] = async function (this: Locator, options) {
      if (options?.trial) return original.call(this, options);
      const before = last.get(this.page()) ?? { at: -Infinity, x: NaN, y: NaN };
      const since = performance.now() - before.at;
      if (since < BETWEEN_PRESSES_MS) await wait(BETWEEN_PRESSES_MS - since);
      let seen = await this.evaluate(look, undefined, options);
      if (seen.isWeighty || seen.isChoice) {
        // It may still be on its way to its place.
        await original.call(this, { ...options, trial: true });
        seen = await this.evaluate(look, undefined, options);
      }
      const { isWeighty, isChoice, x, y } = seen;
      const isElsewhere = Math.hypot(x - before.x, y - before.y) > SAME_PLACE;
      if (isWeighty || (isChoice && !isElsewhere)) await wait(READING_MS);
      await original.call(this, options);
      last.set(this.page(), { at: performance.now(), x, y });
    };
  }
}
