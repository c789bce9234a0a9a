import type { Page } from 'playwright-core';
import { RUNNING, WITH_BIDS } from '../../../backend/records/seededOrders';
import { openJourneys } from '../../support/journey';
import { button, openOrder, tab } from '../../support/landmarks';
import type { Person } from '../../support/session';
import { settled } from '../../support/settled';

const app = openJourneys();

const LATE_MS = 1500;

/** Remembers every height at which the first element with such a text is drawn from now on. */
const watch = (page: Page, text: RegExp) =>
  page.evaluate(async (source) => {
    await document.fonts.ready;
    const seen = new Set<number>();
    Object.assign(window, { seen });
    const look = () => {
      const tops = [...document.querySelectorAll('*')]
        .filter((each) => !each.childElementCount && each.textContent?.match(source))
        .map((each) => each.getBoundingClientRect())
        .filter(({ width, left }) => width > 0 && left >= 0 && left < innerWidth)
        .map(({ top }) => Math.round(top));
      if (tops.length > 0) seen.add(Math.min(...tops));
      requestAnimationFrame(look);
    };
    look();
  }, text.source);

const seen = (page: Page) => page.evaluate(() => [...Reflect.get(window, 'seen')] as number[]);

interface Late {
  what: string;
  person: Person;
  /** The request whose reply comes late. */
  path: string | RegExp;
  text: RegExp;
  open: (page: Page) => Promise<void>;
}

test.each<Late>([
  {
    what: 'a bid',
    person: 'customer',
    path: /bids/,
    text: /^Hire by/,
    open: (page) => openOrder(page, WITH_BIDS),
  },
  {
    what: 'a notification',
    person: 'writer',
    path: '/user/block-info/',
    text: / ago$/,
    open: (page) => tab(page, 'Notifications').click(),
  },
  {
    what: 'the consent to a deposit',
    person: 'customer',
    path: /payment-system-types/,
    text: /^Terms and Conditions/,
    async open(page) {
      await tab(page, 'More').click();
      await button(page, /^Balance/).click();
      await button(page, 'Add funds').click();
    },
  },
  {
    what: 'an order of a customer',
    person: 'customer',
    path: /^\/profile\/\d+\/$/,
    text: /^Group therapy/,
    async open(page) {
      await tab(page, 'More').click();
      await page.getByText('Public profile').click();
    },
  },
  {
    what: 'a file',
    person: 'writer',
    path: /download/,
    text: /^Notes from the care/,
    async open(page) {
      await openOrder(page, RUNNING);
      await button(page, /^Order details/).click();
      await page.getByRole('tab', { name: /Files/ }).click();
    },
  },
])('$what stays where it appears, whatever comes late', async ({ person, path, text, open }) => {
  const page = await app.open({ as: person });
  app.backend.faults.add({ path, delayMs: LATE_MS });
  await page.getByRole('tab').first().waitFor();
  await watch(page, text);
  await open(page);
  await page.getByText(text).first().waitFor();
  await settled(page);
  expect(await seen(page)).toHaveLength(1);
});
