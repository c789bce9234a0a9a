import type { CDPSession, Page } from 'playwright-core';
import { type Backend, startBackend } from '../../backend';
import { launchBrowser } from '../support/browser';
import { storedSession } from '../support/session';
import { framesOf, memory, milliseconds, summaryOf, WATCH_FRAMES } from './frames';
import { PHONE, SLOWDOWN } from './phone';

const ORDERS = 2000;
/** As fast as somebody throws a list who looks for its end. */
const PIXELS_PER_SECOND = 6000;
const SCREENS_AT_ONCE = 10;

const cards = (page: Page) => page.getByRole('button', { name: /English/ });

/** How far the list has been scrolled. */
const PLACE = `
  let box = document.elementFromPoint(195, 450);
  while (box && !box.scrollTop) box = box.parentElement;
  box ? box.scrollTop : 0;
`;

/**
 * Scrolls until the list moves no further and no page is on its way. Finding elements by their role
 * or label would cost the page long frames of its own.
 */
async function scrollToEnd(page: Page, devtools: CDPSession, direction: 1 | -1) {
  for (let before: number | undefined; ; ) {
    await page.locator('[aria-label="Loading more"]').waitFor({ state: 'detached' });
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 450,
      yDistance: -direction * SCREENS_AT_ONCE * PHONE.height,
      speed: PIXELS_PER_SECOND,
      gestureSourceType: 'mouse',
    });
    const now = await page.evaluate<number>(`{${PLACE}}`);
    if (now === before) return;
    before = now;
  }
}

async function openList(backend: Backend) {
  const browser = await launchBrowser();
  const context = await browser.newContext({ viewport: PHONE });
  const texts = Object.entries(await storedSession(backend, context, 'customer', 'light'));
  await context.addInitScript((entries) => {
    for (const [key, value] of entries) localStorage.setItem(key, value);
  }, texts);
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await page.goto(backend.origin);
  await cards(page).first().waitFor();
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return { browser, page, devtools };
}

/** A list of 2,000 orders from its first page to its last one and back, and a tap on an order. */
export async function measureLongList(webRoot: string) {
  const backend = await startBackend({ webRoot, orders: ORDERS });
  const { browser, page, devtools } = await openList(backend);
  const atStart = await memory(devtools);
  await page.evaluate(WATCH_FRAMES);
  await scrollToEnd(page, devtools, 1);
  const down = await framesOf(page);
  const atEnd = await memory(devtools);
  const drawn = await cards(page).count();
  const asked = backend.requests.filter(({ query }) => query.status === 'opened').length;
  await framesOf(page);
  await scrollToEnd(page, devtools, -1);
  const up = await framesOf(page);

  // A tap right after the scroll would only stop it.
  await page.waitForTimeout(1000);
  const began = performance.now();
  await page.mouse.click(PHONE.width / 2, PHONE.height / 2);
  await page.getByRole('heading', { name: /^Order \d+$/ }).waitFor();
  const tap = performance.now() - began;
  await browser.close();
  await backend.close();

  return {
    'paged in to the end': { ...summaryOf(down), memory: `${atStart} to ${atEnd}`, rows: drawn, pages: asked },
    'scrolled back': summaryOf(up),
    'from a tap to the order': { time: milliseconds(tap) },
  };
}
