import path from 'node:path';
import type { Browser, BrowserContext } from 'playwright-core';
import type { NightMode } from '@/core/records/user';
import { type Backend, type BackendOptions, startBackend } from '../../backend';
import { devEvents, type EventName } from '../../backend/devPages/events';
import { moneyOf } from '../../backend/money/moneyOf';
import { accountById } from '../../backend/server/world';
import { launchBrowser } from './browser';
import { instructionsRead, type Person, storedSession } from './session';
import { followTraffic } from './settled';

const PHONE = { width: 390, height: 844 };
const PICTURES = path.join(__dirname, '../../dist/journeys');

interface OpenOptions {
  /** Somebody whose session is stored on the phone already. */
  as?: Person;
  path?: string;
  theme?: NightMode;
  /** Further texts in the phone's store. */
  stored?: Record<string, string>;
}

/**
 * The app in a browser of its own with a backend of its own, for the tests of one file. Each test
 * starts on a fresh phone and with the seeded records; an error in the page fails it, and so does
 * money that appears or vanishes.
 */
export function openJourneys(options: BackendOptions = {}) {
  let browser: Browser;
  let backend: Backend;
  let money: number;
  const contexts: BrowserContext[] = [];
  const errors: string[] = [];

  beforeAll(async () => {
    backend = await startBackend({ webRoot: process.env.WEB_ROOT, ...options });
    browser = await launchBrowser();
  });
  beforeEach(() => {
    backend.reset();
    money = moneyOf(backend);
    errors.length = 0;
  });
  afterEach(async () => {
    const { currentTestName = 'journey' } = expect.getState();
    await Promise.all(
      contexts.splice(0).map((context, phone) => close(context, currentTestName, phone)),
    );
    expect(errors).toEqual([]);
    expect(moneyOf(backend)).toBe(money);
  });
  afterAll(async () => {
    await browser?.close();
    await backend?.close();
  });

  async function open({ as, path: start = '/', theme = 'light', stored = {} }: OpenOptions = {}) {
    const context = await browser.newContext({
      viewport: PHONE,
      colorScheme: theme,
      ignoreHTTPSErrors: options.https,
      reducedMotion: 'reduce',
    });
    contexts.push(context);
    const session = as ? await storedSession(backend, context, as, theme) : instructionsRead;
    const texts = { ...session, ...stored };
    await context.addInitScript((entries) => {
      // Only for the first page: later ones keep what the app has stored since.
      const isApp = location.protocol.startsWith('http') && window.top === window;
      if (!isApp || sessionStorage.getItem('prepared')) return;
      sessionStorage.setItem('prepared', 'yes');
      for (const [key, value] of entries) localStorage.setItem(key, value);
    }, Object.entries(texts));
    const page = await context.newPage();
    followTraffic(page);
    page.setDefaultTimeout(40_000);
    page.on('pageerror', (error) => errors.push(error.message));
    await page.goto(backend.origin + start);
    return page;
  }

  /** What the server knows about somebody. */
  function accountOf(person: Person) {
    const account = accountById(backend, backend.accounts[person].id);
    if (!account) throw new Error(`No account of ${person}`);
    return account;
  }

  return {
    open,
    accountOf,
    /** Something happens to somebody on the server. */
    happen(person: Person, ...events: EventName[]) {
      for (const event of events) devEvents[event].happen(backend, accountOf(person));
    },
    get backend() {
      return backend;
    },
  };
}

/** Leaves a picture of how the test ended, to look at when it failed or to judge the screen. */
async function close(context: BrowserContext, test: string, phone: number) {
  const name = `${test.replace(/\W+/g, '-')}${phone ? `-${phone + 1}` : ''}.png`;
  await context.pages()[0]?.screenshot({ path: path.join(PICTURES, name) });
  await context.close();
}
