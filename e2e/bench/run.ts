import { execFileSync } from 'node:child_process';
import { readdirSync, rmSync, statSync } from 'node:fs';
import path from 'node:path';
import type { Browser, Locator, Page } from 'playwright-core';
import { startBackend } from '../../backend';
import { launchBrowser } from '../support/browser';
import { welcome } from '../support/landmarks';
import { measureLongChat } from './longChat';
import { measureLongList, orderCards } from './longList';
import { measureOrderForm } from './orderForm';
import { slowPhone } from './slowPhone';

const root = path.join(__dirname, '../..');
const out = path.join(root, `dist/bench-${process.pid}`);
const RUNS = 5;

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

function build(name: string, platforms: string[], appRoot = '') {
  const folder = path.join(out, name);
  const args = platforms.flatMap((platform) => ['-p', platform]);
  execFileSync('npx', ['expo', 'export', ...args, '--output-dir', folder], {
    cwd: root,
    env: { ...process.env, APP_ROOT: appRoot },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return folder;
}

function bundleSize(folder: string, platform: string) {
  const scripts = path.join(folder, '_expo/static/js', platform);
  return readdirSync(scripts)
    .filter((file) => file.endsWith('.hbc'))
    .reduce((sum, file) => sum + statSync(path.join(scripts, file)).size, 0);
}

interface App {
  webRoot: string;
  person?: 'customer';
  /** Is there once the app can be used. On a phone, the splash screen covers it until then. */
  usable: (page: Page) => Locator;
}

interface Start {
  milliseconds: number;
  scriptBytes: number;
  requests: number;
}

/** One cold start, from the address to a first screen that answers. */
async function start(browser: Browser, { webRoot, person, usable }: App): Promise<Start> {
  const backend = await startBackend({ webRoot });
  const { context, page } = await slowPhone(browser, backend, person);
  let scriptBytes = 0;
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) scriptBytes += Number(response.headers()['content-length']);
  });
  backend.requests.length = 0;
  const began = performance.now();
  await page.goto(backend.origin, { waitUntil: 'commit' });
  await usable(page).first().waitFor();
  await page.waitForFunction("performance.getEntriesByName('splash hidden').length > 0");
  const milliseconds = performance.now() - began;
  await page.waitForLoadState('networkidle');
  const requests = backend.requests.length;
  await context.close();
  await backend.close();
  return { milliseconds, scriptBytes, requests };
}

function summary(starts: Start[]) {
  const sorted = starts.toSorted((one, other) => one.milliseconds - other.milliseconds);
  const median = sorted[Math.floor(RUNS / 2)];
  return {
    'first screen usable': `${Math.round(median?.milliseconds ?? 0)} ms`,
    'script loaded': kilobytes(median?.scriptBytes ?? 0),
    requests: median?.requests,
  };
}

/** The apps start in turn, so that a busy moment of this machine meets all of them. */
async function measureStarts(apps: Record<string, App>) {
  const browser = await launchBrowser();
  const starts = new Map(Object.keys(apps).map((name) => [name, [] as Start[]]));
  for (let run = 0; run < RUNS; run += 1) {
    for (const [name, app] of Object.entries(apps))
      starts.get(name)?.push(await start(browser, app));
  }
  await browser.close();
  return Object.fromEntries([...starts].map(([name, all]) => [name, summary(all)]));
}

async function bench() {
  const app = build('web', ['web']);
  const empty = build('empty', ['web'], 'e2e/bench/EmptyApp.tsx');
  const phones = build('phones', ['android', 'ios']);
  const size = (platform: string) => ({ bundle: kilobytes(bundleSize(phones, platform)) });
  console.table({
    ...(await measureStarts({
      'an empty app': { webRoot: empty, usable: (page) => page.getByText('Ready') },
      'a visitor': { webRoot: app, usable: welcome },
      'a stored customer': { webRoot: app, person: 'customer', usable: orderCards },
    })),
    'the order form': await measureOrderForm(app, RUNS),
    Android: size('android'),
    iOS: size('ios'),
  });
  console.table(await measureLongList(app));
  console.table(await measureLongChat(app, RUNS));
  rmSync(out, { recursive: true, force: true });
}

void bench();
