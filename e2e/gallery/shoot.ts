import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import fastifyStatic from '@fastify/static';
import fastify from 'fastify';
import type { Browser, Page } from 'playwright-core';
import { launchBrowser } from '../support/browser';

const root = path.join(__dirname, '../..');
// A name of its own for each run, so that two people can look at the same time.
const build = path.join(root, `dist/gallery-build-${process.pid}`);
const pictures = path.join(root, 'dist/gallery');
const PHONE = { width: 390, height: 844 };
/** This board shows widgets on a narrow phone with large letters. */
const NARROW_BOARD = 'narrow';
const NARROW_PHONE = { width: 320, height: 568 };
const LARGE_LETTERS = 1.5;
const THEMES = 2;
/** Pages side by side on a board, each in both themes. */
const COLUMNS = 3;
const GAP = 8;
/** Screens may show their heavy parts this much later. */
const SETTLE_MS = 2000;

/** A page, light and dark. */
type Shot = [light: Buffer, dark: Buffer];

/** A PNG file contains its height at this position. */
const heightOf = (png: Buffer) => png.readUInt32BE(20);

/** Takes a picture of each wanted page in both themes, and one of all of them, board by board. */
async function shoot(wanted: string) {
  execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', build], {
    cwd: root,
    env: { ...process.env, APP_ROOT: 'e2e/gallery/Gallery.tsx' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const server = fastify();
  await server.register(fastifyStatic, { root: build });
  const origin = await server.listen({ host: '127.0.0.1', port: 0 });
  const browser = await launchBrowser();
  mkdirSync(path.join(pictures, 'pages'), { recursive: true });
  try {
    const page = await browser.newPage({ viewport: PHONE, deviceScaleFactor: 2 });
    page.on('pageerror', (error) => console.error(error.message));
    page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
    await page.clock.install();
    await page.goto(origin);
    const index = await page.getByTestId('gallery').innerText();
    if (!index.includes(wanted)) {
      console.error(
        `No page is called "${wanted}". A line for each board and its pages:\n${index}`,
      );
      process.exitCode = 1;
    }
    for (const line of index.split('\n').filter(Boolean)) {
      const [board = '', ...names] = line.split(' ');
      const chosen = names.filter((name) => board === wanted || name.includes(wanted));
      const shots: Shot[] = [];
      for (const name of chosen) {
        const isNarrow = board === NARROW_BOARD;
        const light = await shootPage(page, origin, name, 'light', isNarrow);
        shots.push([light, await shootPage(page, origin, name, 'dark', isNarrow)]);
      }
      // With only some pages of a board, the picture of the whole board stays as it is.
      const title = chosen.length === names.length ? board : `${board}-${wanted}`;
      if (chosen.length > 0) await pinUp(browser, title, shots);
    }
  } finally {
    await browser.close();
    await server.close();
    rmSync(build, { recursive: true, force: true });
  }
}

async function shootPage(
  page: Page,
  origin: string,
  name: string,
  theme: 'light' | 'dark',
  isNarrow: boolean,
) {
  const phone = isNarrow ? NARROW_PHONE : PHONE;
  const letters = isNarrow ? LARGE_LETTERS : 1;
  await page.emulateMedia({ colorScheme: theme, reducedMotion: 'reduce' });
  await page.setViewportSize(phone);
  await page.goto(`${origin}/?page=${name}&theme=${theme}&letters=${letters}`);
  await page.waitForLoadState('networkidle');
  await page.clock.fastForward(SETTLE_MS);
  const content = page.getByTestId('gallery').locator('> *');
  const height = await content.evaluate((element) => element.scrollHeight);
  await page.setViewportSize({ ...phone, height: Math.max(phone.height, height) });
  // A sheet stands at the foot of the phone, far below what its page holds.
  const hasSheet = (await page.getByRole('dialog').count()) > 0;
  return page.screenshot({
    path: path.join(pictures, 'pages', `${name}-${theme}.png`),
    clip: hasSheet ? undefined : { x: 0, y: 0, width: phone.width, height },
  });
}

/** Puts the pictures of several pages on one, each page into the column that ends first. */
async function pinUp(browser: Browser, title: string, shots: Shot[]) {
  const columns = Array.from({ length: Math.min(shots.length, COLUMNS) }, () => ({
    height: 0,
    images: '',
  }));
  for (const shot of shots) {
    const [column] = columns.toSorted((one, other) => one.height - other.height);
    if (!column) continue;
    column.height += heightOf(shot[0]);
    column.images += shot
      .map((image) => `<img src="data:image/png;base64,${image.toString('base64')}">`)
      .join('');
  }
  const width = columns.length * (THEMES * PHONE.width + GAP) - GAP;
  const page = await browser.newPage({ viewport: { width, height: PHONE.height } });
  await page.setContent(
    `<!doctype html><style>
      body { margin: 0; display: flex; gap: ${GAP}px; background: #888 }
      div { width: ${THEMES * PHONE.width}px }
      img { width: ${PHONE.width}px; vertical-align: top; margin-bottom: ${GAP}px }
    </style>${columns.map(({ images }) => `<div>${images}</div>`).join('')}`,
  );
  const file = path.join(pictures, `${title}.png`);
  await page.screenshot({ path: file, fullPage: true });
  await page.close();
  console.log(path.relative(root, file));
}

void shoot(process.argv[2] ?? '');
