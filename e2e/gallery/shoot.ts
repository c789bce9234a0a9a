import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import fastifyStatic from '@fastify/static';
import fastify from 'fastify';
import { launchBrowser } from '../support/browser';

const root = path.join(__dirname, '../..');
// A name of its own for each run, so that two people can look at the same time.
const build = path.join(root, `dist/gallery-build-${process.pid}`);
const pictures = path.join(root, 'dist/gallery');
const PHONE = { width: 390, height: 844 };

/** Builds the gallery and takes a picture of each page in both themes. */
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
  mkdirSync(pictures, { recursive: true });
  try {
    const page = await browser.newPage({ viewport: PHONE, deviceScaleFactor: 2 });
    page.on('pageerror', (error) => console.error(error.message));
    page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
    await page.goto(origin);
    const names = (await page.getByTestId('gallery').innerText()).split(/\s+/).filter(Boolean);
    for (const name of names.filter((each) => each.includes(wanted))) {
      for (const theme of ['light', 'dark'] as const) {
        await page.emulateMedia({ colorScheme: theme, reducedMotion: 'reduce' });
        await page.setViewportSize(PHONE);
        await page.goto(`${origin}/?page=${name}&theme=${theme}`);
        await page.waitForLoadState('networkidle');
        const height = await page
          .getByTestId('gallery')
          .evaluate((element) => element.firstElementChild?.scrollHeight ?? 0);
        await page.setViewportSize({ ...PHONE, height: Math.max(PHONE.height, height) });
        await page.screenshot({ path: path.join(pictures, `${name}-${theme}.png`) });
        console.log(`dist/gallery/${name}-${theme}.png`);
      }
    }
  } finally {
    await browser.close();
    await server.close();
    rmSync(build, { recursive: true, force: true });
  }
}

void shoot(process.argv[2] ?? '');
