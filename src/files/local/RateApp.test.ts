import dayjs from 'dayjs';
import { Storage } from '@/core/storage';
import { showAlert } from '@/platform/screen/alert';
import { RateApp } from './RateApp';

jest.mock('@/platform/screen/alert');

const daysAgo = (days: number) => dayjs().subtract(days, 'day').toISOString();

beforeEach(async () => {
  jest.useFakeTimers({ now: Date.now() });
  jest.clearAllMocks();
  await Storage.clear();
});

it.each<[string, rated: number | null, declined: number | null, asks: boolean]>([
  ['who was never asked', null, null, true],
  ['who declined 29 days ago', null, 29, false],
  ['who declined 30 days ago', null, 30, true],
  ['who rated 364 days ago', 364, null, false],
  ['who rated lately, after having declined', 3, 40, false],
  ['who rated 365 days ago', 365, null, true],
])('asks a customer %s: %j %j', async (_who, rated, declined, asks) => {
  if (rated !== null) await Storage.storeData('rateUsYear', daysAgo(rated));
  if (declined !== null) await Storage.storeData('rateUsMonth', daysAgo(declined));
  void RateApp.rateFile();
  await jest.advanceTimersByTimeAsync(4999);
  expect(showAlert).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(showAlert).toHaveBeenCalledTimes(Number(asks));
});
