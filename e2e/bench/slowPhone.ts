import type { Browser } from 'playwright-core';
import type { Backend } from '../../backend';
import { storedSession } from '../support/session';
import { PHONE, SLOWDOWN } from './phone';

/** Somebody's phone, with the app's session stored. */
export async function slowPhone(browser: Browser, backend: Backend, person?: 'customer') {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  if (person) {
    const texts = Object.entries(await storedSession(backend, context, person, 'light'));
    await context.addInitScript((entries) => {
      for (const [key, value] of entries) localStorage.setItem(key, value);
    }, texts);
  }
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return { context, page, devtools };
}
