import type { Locator, Page } from 'playwright-core';
import { startBackend } from '../../backend';
import { launchBrowser } from '../support/browser';
import { button, tab } from '../support/landmarks';
import { slowPhone } from './slowPhone';

/** A draft of the customer that lacks nothing. */
const DRAFT = /^Loneliness after retirement/;

const milliseconds = (times: number[]) =>
  `${Math.round(times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0)} ms`;

/**
 * Taps, and resolves with the time until the page has reacted, without the time to find the place.
 */
async function answerTime(page: Page, tapped: Locator, answer: Locator) {
  await page.evaluate(() => {
    addEventListener('click', () => performance.mark('tap'), { capture: true, once: true });
  });
  await tapped.click();
  await answer.waitFor();
  return page.evaluate(() => performance.measure('answer', 'tap').duration);
}

async function opening(page: Page) {
  await tab(page, 'Place order').waitFor();
  await page.waitForLoadState('networkidle');
  const usable = page.getByRole('radio', { name: 'Research Paper' });
  const time = await answerTime(page, tab(page, 'Place order'), usable);
  await button(page, 'Close').click();
  return time;
}

/** From a chosen promo code to its price, without the time in which the server was asked. */
async function pricing(page: Page) {
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, DRAFT).click();
  const price = page.getByText('Estimated price:').locator('..').getByText(/^\$/);
  await price.waitFor();
  await button(page, /^Promo code/).click();
  const code = page.getByRole('radio', { name: /NURSING15/ });
  await code.waitFor();
  const reply = page.waitForResponse((response) => response.request().method() === 'PATCH');
  const time = await answerTime(page, code, page.getByText('15% OFF'));
  const { requestStart, responseEnd } = (await reply).request().timing();
  return time - (responseEnd - requestStart);
}

export async function measureOrderForm(webRoot: string, runs: number) {
  const backend = await startBackend({ webRoot });
  const browser = await launchBrowser();
  const openings: number[] = [];
  const pricings: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    backend.reset();
    const { context, page } = await slowPhone(browser, backend, 'customer');
    await page.goto(backend.origin);
    openings.push(await opening(page));
    pricings.push(await pricing(page));
    await context.close();
  }
  await browser.close();
  await backend.close();
  return { 'opened in': milliseconds(openings), 'new price after': milliseconds(pricings) };
}
