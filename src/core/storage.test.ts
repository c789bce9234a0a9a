import { plainStore } from '@/platform/storage/storage';
import { isOfPhone, Storage } from './storage';

const keys = ['user', 'access_token', 'sessionid', 'order_draft_12'];

it('keeps texts until they are removed or the store is emptied', async () => {
  expect(await Storage.getData('user')).toBeNull();
  for (const key of keys) await Storage.storeData(key, `text of ${key}`);
  await Storage.removeData('order_draft_12');
  expect(await Promise.all(keys.map(Storage.getData))).toEqual([
    'text of user',
    'text of access_token',
    'text of sessionid',
    null,
  ]);
  await Storage.clear();
  expect(await Promise.all(keys.map(Storage.getData))).toEqual([null, null, null, null]);
});

it('keeps what belongs to the phone when a session ends, even if the phone is full', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(plainStore, 'set').mockRejectedValue(new Error('disk is full'));
  for (const key of ['user', 'visitors_orders']) await Storage.storeData(key, 'text');
  await Storage.clear(isOfPhone);
  expect(await Promise.all(['user', 'visitors_orders'].map(Storage.getData))).toEqual([
    null,
    'text',
  ]);
  await Storage.clear();
});

it('never rejects when the store fails, and keeps the text for this run', async () => {
  const full = new Error('disk is full');
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(plainStore, 'set').mockRejectedValue(full);
  jest.spyOn(plainStore, 'get').mockRejectedValue(full);
  jest.spyOn(plainStore, 'remove').mockRejectedValue(full);
  jest.spyOn(plainStore, 'clear').mockRejectedValue(full);

  await Storage.storeData('user', 'text');
  expect(log).toHaveBeenCalledWith('Saving storage err', full);
  expect(await Storage.getData('user')).toBe('text');
  await Storage.removeData('user');
  expect(await Storage.getData('user')).toBeUndefined();

  const saving = Storage.storeData('user', 'removed before the store has failed');
  await Promise.all([Storage.removeData('user'), saving]);
  expect(await Storage.getData('user')).toBeUndefined();
  await Storage.clear();
});
