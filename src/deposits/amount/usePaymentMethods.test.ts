import type * as AuthModule from '@/core/auth';
import { until } from '../../../backend/server/until';
import { mountHook } from '../../../scripts/mountHook';
import { testBackend } from '../../../scripts/testBackend';
import type * as MethodsModule from './usePaymentMethods';

const backend = testBackend();

it('offers only the ways to pay that the app knows', async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  const { usePaymentMethods } = require('./usePaymentMethods') as typeof MethodsModule;
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue(await Auth.getUser());

  const allowed = {
    virtual_payment_services_types: { pay_later: true },
    payment_system_types: { bank_card: true },
  };
  const body = { payment_system_types_allowed_to_user: allowed };
  backend.faults.add({ path: /payment-system-types/, times: 1, body });
  const screen = await mountHook(usePaymentMethods);
  await until(() => screen.current.methods !== undefined);
  expect(screen.current).toMatchObject({ methods: ['bank_card'], selected: 'bank_card' });
  screen.unmount();
});
