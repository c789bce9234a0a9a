import type { Browser, Page } from 'playwright-core';
import { type Backend, startBackend } from '../../backend';
import { say } from '../../backend/chats/messages';
import { RUNNING } from '../../backend/records/seededOrders';
import { launchBrowser } from '../support/browser';
import { field, fromOutside, tab } from '../support/landmarks';
import { framesDuring, memory, milliseconds, summaryOf } from './frames';
import { slowPhone } from './slowPhone';

const CHAT = 62_001;
const NEWEST = 'The outline is in the files. Shall I begin with the risk scales?';
const MANY = 5000;
const SCROLLED = 1000;
const PAGE = 50;
const ARRIVING = 100;
const SENT = 10;

const median = (times: number[]) =>
  milliseconds(times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0);

/** The time from the tapped push to the newest message. */
async function opening(page: Page) {
  const began = performance.now();
  await fromOutside(page, { push: { type: 'chat', chat_id: String(CHAT), id: String(RUNNING) } });
  await page.getByText(NEWEST).last().waitFor();
  return performance.now() - began;
}

async function phoneOf(browser: Browser, backend: Backend) {
  const phone = await slowPhone(browser, backend, 'customer');
  await phone.page.goto(backend.origin);
  await tab(phone.page, 'Orders').waitFor();
  await phone.page.waitForLoadState('networkidle');
  return phone;
}

/** The first opening loads the screen's code and does not count. */
async function openings(browser: Browser, backend: Backend, runs: number) {
  const { context, page } = await phoneOf(browser, backend);
  const times: number[] = [];
  for (let run = 0; run <= runs; run += 1) {
    times.push(await opening(page));
    await page.goBack();
    await page.getByText(NEWEST).waitFor({ state: 'detached' });
  }
  await context.close();
  return median(times.slice(1));
}

/** Presses "Send" and counts the frames until the message stands in the list. */
const SEND = `new Promise((resolve) => {
  const text = document.querySelector('[aria-label="Message"]').value;
  const began = performance.now();
  let frames = 0;
  const look = () => {
    frames += 1;
    const rows = [...document.querySelectorAll('[dir="auto"]')];
    if (frames < 100 && !rows.some((row) => row.textContent === text)) return requestAnimationFrame(look);
    resolve({ frames, time: performance.now() - began });
  };
  requestAnimationFrame(look);
  document.querySelector('[aria-label="Send"]').click();
})`;

async function sending(page: Page) {
  const sent: { frames: number; time: number }[] = [];
  for (let count = 0; count < SENT; count += 1) {
    await field(page, 'Message').fill(`Thought number ${count}`);
    sent.push(await page.evaluate(SEND));
    await page.waitForTimeout(500);
  }
  return {
    time: median(sent.map(({ time }) => time)),
    'frames until it is there': Math.max(...sent.map(({ frames }) => frames)),
  };
}

/** Records the time from each key press to the frame that shows it. */
const WATCH_KEYS = `
  globalThis.keyTimes = [];
  new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) if (name === 'keydown') keyTimes.push(duration);
  }).observe({ type: 'event', durationThreshold: 16 });
`;

async function typing(page: Page, backend: Backend) {
  const chat = backend.state.chats.find(({ id }) => id === CHAT);
  await page.evaluate(WATCH_KEYS);
  await field(page, 'Message').click();
  const talk = setInterval(() => {
    if (chat) say(backend, chat, { senderId: chat.writerId, text: `And ${chat.messages.length}` });
  }, 50);
  for (let key = 0; key < ARRIVING; key += 1) await page.keyboard.type('a', { delay: 50 });
  clearInterval(talk);
  const times = await page.evaluate<number[]>('keyTimes');
  return { time: median(times), 'longest key': milliseconds(Math.max(...times, 0)) };
}

/** A chat with few and with 5,000 messages: opened, scrolled back, written in. */
export async function measureLongChat(webRoot: string, runs: number) {
  const browser = await launchBrowser();
  const short = await startBackend({ webRoot });
  const few = await openings(browser, short, runs);
  await short.close();

  const backend = await startBackend({ webRoot, messages: MANY });
  const many = await openings(browser, backend, runs);
  const { page, devtools } = await phoneOf(browser, backend);
  await opening(page);
  const written = await sending(page);
  const typed = await typing(page, backend);
  await page.waitForTimeout(1000);

  const atStart = await memory(devtools);
  const pages = () => backend.requests.filter(({ query }) => query.direction === 'top').length;
  const before = pages();
  const scrolled = await framesDuring(page, devtools, async () => {
    while ((pages() - before) * PAGE < SCROLLED) {
      await devtools.send('Input.synthesizeScrollGesture', {
        x: 195,
        y: 450,
        yDistance: 4000,
        speed: 4000,
        gestureSourceType: 'mouse',
      });
    }
  });
  const atEnd = await memory(devtools);
  await browser.close();
  await backend.close();
  return {
    'a chat with few messages opens': { time: few },
    [`one with ${MANY} opens`]: { time: many },
    'a message sent stands in the list': written,
    'a key while messages arrive': typed,
    [`${SCROLLED} messages scrolled back`]: {
      ...summaryOf(scrolled),
      memory: `${atStart} to ${atEnd}`,
    },
  };
}
