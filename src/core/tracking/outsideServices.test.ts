import { uniqueId } from '@/platform/device/device';
import { serviceCalls } from '@/platform/measuring/serviceCalls';
import { Auth } from '../auth';
import { forgetUser } from '../auth/identify';
import { signedOut } from '../auth/session';
import { tellMessengerToken, tellMessengerUser } from '../profile/tellMessenger';
import { gb, loadFeatureFlags } from '../settings/featureFlags';
import { DataDog } from './monitoring';

const heard = (service: string, about: string) =>
  serviceCalls
    .filter(([who, what]) => who === service && what === about)
    .map(([, , value]) => value);

beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  Auth.setCurrentUserValue({ id: 5, role: 'customer', email: 'a@b.test', state: 'active' });
});

it('monitoring knows a user who was there before it started', async () => {
  await DataDog.initialize();
  expect(heard('monitoring', 'user')).toEqual([{ id: '5', role: 'customer', is_staff: false }]);
});

it('the messenger gets the push token once it knows whose it is', async () => {
  await tellMessengerToken('first');
  expect(heard('messenger', 'push token')).toEqual([]);
  await tellMessengerUser({ id: '5', email: 'a@b.test', hash: '' });
  await tellMessengerUser({ id: '5', email: 'a@b.test', hash: '' });
  await tellMessengerToken('renewed');
  signedOut.next();
  await tellMessengerToken('of the next user');
  expect(heard('messenger', 'push token')).toEqual(['first', 'renewed']);
});

it('feature flags know the phone with and without a user', async () => {
  await loadFeatureFlags();
  const phone = { id: await uniqueId(), device: 'android' };
  expect(gb.getAttributes()).toMatchObject({ ...phone, user_id: 5 });
  forgetUser();
  expect(gb.getAttributes()).toEqual(phone);
});
