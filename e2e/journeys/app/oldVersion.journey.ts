import { openJourneys } from '../../support/journey';
import { tab } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys({ https: true, settings: { MODE: 'prod' } });

test.each([
  ['1.0.0', 0],
  ['1.10.0', 1],
])('with version %s out, the lists ask for an update: %i', async (newest, shown) => {
  app.backend.state.remoteConfig.app_version = newest;
  const page = await app.open({ as: 'writer' });
  const strip = page.getByRole('button', { name: 'App version is old' });
  await tab(page, 'Account').click();
  await page.getByText('Rules & Tips').waitFor();
  await settled(page);
  expect(await strip.count()).toBe(shown);

  await page.getByRole('button', { name: 'Rules & Tips' }).click();
  await strip.waitFor({ state: 'detached' });
});
