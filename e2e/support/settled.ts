import type { Locator, Page, Request } from 'playwright-core';

/** The app reacts to a reply within this time. */
const QUIET_MS = 500;

interface Traffic {
  underWay: Set<Request>;
  changedAt: number;
}
const trafficOf = new WeakMap<Page, Traffic>();

/** Needed because Playwright reports "networkidle" only once for each load of a page. */
export function followTraffic(page: Page) {
  const traffic: Traffic = { underWay: new Set(), changedAt: performance.now() };
  trafficOf.set(page, traffic);
  const end = (request: Request) => {
    traffic.underWay.delete(request);
    traffic.changedAt = performance.now();
  };
  page.on('request', (request) => traffic.underWay.add(request));
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  // Requests of the old page no longer matter.
  page.on('framenavigated', (frame) => {
    if (frame === page.mainFrame()) traffic.underWay.clear();
  });
}

/** A list may replace its rows in the next frames. */
const draw = (page: Page) =>
  page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
  });

/** Waits until all requests of the page are answered and their replies drawn. */
export async function settled(page: Page, quietMs = QUIET_MS) {
  const traffic = trafficOf.get(page);
  if (!traffic) throw new Error('Nobody follows this page');
  do await draw(page);
  while (traffic.underWay.size > 0 || performance.now() - traffic.changedAt < quietMs);
}

/** Lets a time pass that is measured in the page, which may be slower than the test. */
export const pageTime = (page: Page, ms: number) =>
  page.evaluate((time) => new Promise((done) => setTimeout(done, time)), ms);

/** Turns the wheel until the row is in the list, no faster than the list can follow. */
export async function wheelTo(page: Page, row: Locator, step: number) {
  while (!(await row.isVisible())) {
    await page.mouse.wheel(0, step);
    await settled(page, 0);
  }
}
