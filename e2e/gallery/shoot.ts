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
const THEMES = ['light', 'dark'] as const;
/** Pages side by side on a board, each in both themes. */
const COLUMNS = 3;
const GAP = 8;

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
    await page.goto(origin);
    const index = await page.getByTestId('gallery').innerText();
    for (const line of index.split('\n').filter(Boolean)) {
      const [board = '', ...names] = line.split(' ');
      const chosen = names.filter((name) => board === wanted || name.includes(wanted));
      const shots: Buffer[] = [];
      for (const name of chosen) {
        for (const theme of THEMES) shots.push(await shootPage(page, origin, name, theme));
      }
      // A part of a board leaves the picture of the whole board as it is.
      const title = chosen.length === names.length ? board : `${board}-${wanted}`;
      if (chosen.length > 0) await pinUp(browser, title, shots);
    }
  } finally {
    await browser.close();
    await server.close();
    rmSync(build, { recursive: true, force: true });
  }
}

async function shootPage(page: Page, origin: string, name: string, theme: 'light' | 'dark') {
  await page.emulateMedia({ colorScheme: theme, reducedMotion: 'reduce' });
  await page.setViewportSize(PHONE);
  await page.goto(`${origin}/?page=${name}&theme=${theme}`);
  await page.waitForLoadState('networkidle');
  const content = page.getByTestId('gallery').locator('> *');
  const height = await content.evaluate((element) => element.scrollHeight);
  await page.setViewportSize({ ...PHONE, height: Math.max(PHONE.height, height) });
  // A sheet stands at the foot of the phone, far below what its page holds.
  const hasSheet = (await page.getByRole('dialog').count()) > 0;
  return page.screenshot({
    path: path.join(pictures, 'pages', `${name}-${theme}.png`),
    clip: hasSheet ? undefined : { x: 0, y: 0, width: PHONE.width, height },
  });
}

/** Puts the pictures of several pages on one. */
async function pinUp(browser: Browser, title: string, shots: Buffer[]) {
  const columns = Math.min(shots.length / THEMES.length, COLUMNS);
  const width = columns * (THEMES.length * PHONE.width + GAP) - GAP;
  const page = await browser.newPage({ viewport: { width, height: PHONE.height } });
  const images = shots.map(
    (shot) => `<img width="${PHONE.width}" src="data:image/png;base64,${shot.toString('base64')}">`,
  );
  await page.setContent(
    `<style>
      body { margin: 0; columns: ${columns}; column-gap: ${GAP}px; background: #888 }
      img { vertical-align: top; margin-bottom: ${GAP}px }
    </style>${images.join('')}`,
  );
  const file = path.join(pictures, `${title}.png`);
  await page.screenshot({ path: file, fullPage: true });
  await page.close();
  console.log(path.relative(root, file));
}

void shoot(process.argv[2] ?? '');
