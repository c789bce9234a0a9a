import dayjs from 'dayjs';
import type { Page } from 'playwright-core';
import { openJourneys } from '../../support/journey';
import { button, field, fileCard, tab, uploadFiles } from '../../support/landmarks';
import { pick, press, scrolled } from '../../support/orderForm';

const app = openJourneys();

const save = (page: Page) => press(page, 'Save');

test('an order is described step by step, and its promo code tells where it was used', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Place order').click();

  await button(page, 'Select assignment').click();
  await field(page, 'Search').fill('Oth');
  await pick(page, 'Other');
  await field(page, 'Your assignment type').fill('Lab   notes');
  await save(page);
  await pick(page, 'Writing');
  await pick(page, 'College');
  await pick(page, 'English (UK)');
  await field(page, 'Pages').clear();
  await field(page, 'Pages').pressSequentially('3');
  await save(page);

  await pick(page, '5 days');
  const day = dayjs().add(16, 'day').format('YYYY-MM-DD');
  await button(page, /^Date/).click();
  await page.getByLabel('Date', { exact: true }).fill(day);
  await button(page, 'OK').click();
  await button(page, /^Time/).click();
  await page.getByLabel('Time', { exact: true }).fill('18:35');
  await button(page, 'OK').click();
  await button(page, 'Time, 6:35 PM').waitFor();
  await save(page);

  await page.getByRole('switch', { name: 'Early draft' }).click();
  await save(page);
  await field(page, 'Name your assignment').press('Enter');
  await page.getByText('Assignment topic is required.').waitFor();
  await field(page, 'Name your assignment').fill('Sleep and memory');
  await save(page);
  await button(page, 'Choose your subject').click();
  await field(page, 'Search').fill('Dream research');
  await pick(page, 'Dream research');

  await button(page, /^Describe your assignment/).click();
  await field(page, /^Describe your assignment/)
    .last()
    .fill('Three parts.');
  await button(page, 'Apply').click();
  await uploadFiles(page, 'Notes.jpg');
  await fileCard(page, 'Notes.jpg').waitFor();
  await save(page);
  await button(page, 'Select number of sources').click();
  await pick(page, 'Any');
  await save(page);
  await page.getByRole('tab', { name: 'Private order' }).click();
  await save(page);

  await button(page, /^Promo code/).click();
  await field(page, 'Enter your promo code').fill('WELCOME10');
  await button(page, 'Apply').click();
  await page.getByText('This promo code has been used already.').waitFor();
  await pick(page, /NURSING15/);
  await page.getByText('15% OFF').waitFor();
  await button(page, 'Submit to writers').click();
  await page.getByText('Submit to writers').waitFor({ state: 'detached' });

  const placed = app.backend.state.orders.find(({ topic }) => topic === 'Sleep and memory');
  expect(placed).toMatchObject({
    status: 'BIDDING',
    product: 17,
    quantity: 3,
    category_other_description: 'Lab notes',
    subject: 'Dream research',
    description: 'Three parts.',
    number_of_sources: 0,
    is_private: true,
    promocode: 'NURSING15',
  });
  expect(dayjs(placed?.deadline).format('YYYY-MM-DD H:mm')).toBe(`${day} 18:35`);

  await page.goto(app.backend.origin);
  await tab(page, 'More').click();
  await button(page, 'My promo codes').click();
  await page.getByRole('tab', { name: 'Inactive' }).click();
  await button(page, /NURSING15/).click();
  await button(page, new RegExp(`^${placed?.id}`)).click();
  await page.getByRole('heading', { name: `Order ${placed?.id}` }).waitFor();
});

test('files that were picked before the server had the draft are sent there with it', async () => {
  const page = await app.open({ as: 'customer' });
  const restore = app.backend.faults.add({ path: '/order/draft/create/', drop: 'before' });
  await tab(page, 'Place order').click();
  for (const name of ['Case Study', 'Editing', 'College', 'Spanish']) await pick(page, name);
  await save(page);
  await pick(page, '5 days');
  await save(page);
  await button(page, 'Skip').click();
  await field(page, 'Name your assignment').fill('A case');
  await field(page, 'Name your assignment').press('Enter');
  await pick(page, 'History');
  await scrolled(page);
  await uploadFiles(page, 'Notes.jpg', 'program.exe');
  await page.getByText('Notes.jpg').waitFor();
  await page.getByText('program.exe: This file has invalid format.').waitFor();
  expect(await button(page, 'Remove program.exe').count()).toBe(0);
  restore();

  await button(page, /^Describe your assignment/).click();
  await field(page, /^Describe your assignment/)
    .last()
    .fill('Look at it.');
  await button(page, 'Apply').click();
  const announced = page.waitForResponse(/\/order\/\d+\/file\/direct-upload\/customer\//);
  await save(page);
  expect((await announced).ok()).toBe(true);
  expect(app.backend.requests.filter(({ path }) => path.includes('undefined'))).toEqual([]);
});
