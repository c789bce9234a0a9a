import { remoteConfig } from '@/platform/settings/remoteConfig';
import { remoteConfigDefaults } from '../../settings/remoteConfigDefaults';
import { draftDefaults } from './orderFormDefaults';

const DAY_MS = 86_400_000;

it('proposes a deadline three days ahead, also when the app has been open for days', async () => {
  await remoteConfig.setDefaults(remoteConfigDefaults);
  jest.useFakeTimers({ now: Date.now() + 2 * DAY_MS });
  expect(+draftDefaults().deadline).toBeGreaterThan(Date.now() + 2 * DAY_MS);
  jest.useRealTimers();
});
