import type { Page } from 'playwright-core';
import { openJourneys } from '../../support/journey';
import { welcome } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys();

const slideShown = (page: Page, number: number) =>
  page.getByRole('tab', { name: `Slide ${number} of 3`, selected: true });

async function drag(page: Page) {
  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(150, 310, { steps: 4 });
  await page.mouse.up();
}

async function pressArrow(page: Page) {
  await page.keyboard.press('Tab');
  await page.keyboard.press('ArrowRight');
}

test.each([
  ['the mouse', drag],
  ['an arrow key', pressArrow],
  ['a dot', (page: Page) => page.getByRole('tab', { name: 'Slide 2 of 3' }).click()],
])('%s turns the slides', async (_way, turn) => {
  const page = await app.open();
  await slideShown(page, 1).waitFor();
  await turn(page);
  await slideShown(page, 2).waitFor();
});

test('a visitor looks at writers and begins an order', async () => {
  const reconnect = app.backend.faults.add({ path: '/directory/external/', drop: 'before' });
  const page = await app.open();
  await page.getByRole('button', { name: 'Find writer' }).click();
  await page.getByRole('heading', { name: 'Writers' }).waitFor();
  await page.getByRole('button', { name: /back/i }).first().click();

  const writePaper = page.getByRole('button', { name: 'Write paper' });
  await writePaper.click();
  await page.getByText('Connection error. Check your internet connection').waitFor();
  reconnect();
  await writePaper.click();
  await page.getByRole('heading', { name: 'Create new order' }).waitFor();
});

test('the ways on change in place when the feature flags are there', async () => {
  const page = await app.open({ path: '/dev/' });
  let answer = () => {};
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/features/**', async (route) => {
    await held;
    await route.continue();
  });
  await page.goto(app.backend.origin);
  await page.getByRole('button', { name: 'Have an account? Sign In!' }).waitFor();
  answer();
  await welcome(page).waitFor();
});

test('where the app is cut down, visitors only sign up or in and read the terms inside', async () => {
  app.backend.state.remoteConfig.app_cut = true;
  const page = await app.open();
  await settled(page);
  expect(await welcome(page).count()).toBe(0);
  await page.getByRole('button', { name: 'Create a new account' }).click();
  await page.getByRole('button', { name: /^By creating an account/ }).click();
  await page.getByRole('menuitem', { name: 'Terms and Conditions' }).click();
  await page.getByRole('heading', { name: 'Interpretation of Our Terms:' }).waitFor();
  expect(await page.getByRole('button', { name: /^Continue with/ }).count()).toBe(0);
});
