import type { Page } from 'playwright-core';
import { type Backend, startBackend } from '../../backend';
import { launchBrowser } from '../support/browser';
import { framesDuring, memory, milliseconds, summaryOf } from './frames';
import { PHONE } from './phone';
import { slowPhone } from './slowPhone';

export const orderCards = (page: Page) => page.getByRole('button', { name: /English/ });

/**
 * Scrolls until the list moves no further and no page is loading. Each frame moves it by 100
 * pixels, however late it comes: a frame that other programs delay must not have more rows to draw.
 */
const scrollToEnd = (direction: 1 | -1) => `(async () => {
  const frames = async (count) => {
    for (; count > 0; count -= 1) await new Promise(requestAnimationFrame);
  };
  let list = document.elementFromPoint(195, 450);
  while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  for (let still = 0; still < 60; ) {
    for (let thrown = 0; thrown < 85 && still < 60; thrown += 1) {
      const before = list.scrollTop;
      list.scrollTop += ${100 * direction};
      await frames(1);
      const isWaiting = list.scrollTop === before && list.querySelector('[aria-label="Loading more"]');
      still = list.scrollTop === before && !isWaiting ? still + 1 : 0;
    }
    await frames(20);
  }
})()`;

async function openList(backend: Backend) {
  const browser = await launchBrowser();
  const { page, devtools } = await slowPhone(browser, backend, 'customer');
  await page.goto(backend.origin);
  await orderCards(page).first().waitFor();
  return { browser, page, devtools };
}

/** A long list from its first page to its last one and back, and a tap on an order. */
export async function measureLongList(webRoot: string, orders = 2000) {
  const backend = await startBackend({ webRoot, orders });
  const { browser, page, devtools } = await openList(backend);
  const atStart = await memory(devtools);
  const down = await framesDuring(page, devtools, () => page.evaluate(scrollToEnd(1)));
  const atEnd = await memory(devtools);
  const drawn = await orderCards(page).count();
  const asked = backend.requests.filter(({ query }) => query.status === 'opened').length;
  const up = await framesDuring(page, devtools, () => page.evaluate(scrollToEnd(-1)));

  // A tap right after the scroll would only stop it.
  await page.waitForTimeout(1000);
  const began = performance.now();
  await page.mouse.click(PHONE.width / 2, PHONE.height / 2);
  await page.getByRole('heading', { name: /^Order \d+$/ }).waitFor();
  const tap = performance.now() - began;
  await browser.close();
  await backend.close();

  return {
    'paged in to the end': {
      ...summaryOf(down),
      memory: `${atStart} to ${atEnd}`,
      rows: drawn,
      pages: asked,
    },
    'scrolled back': summaryOf(up),
    'from a tap to the order': { time: milliseconds(tap) },
  };
}
