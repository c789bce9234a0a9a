import { useState } from 'react';
import type * as AuthModule from '@/core/auth';
import type { Order } from '@/core/records/order';
import { until } from '../../../../backend/server/until';
import { mountHook } from '../../../../scripts/mountHook';
import { testBackend } from '../../../../scripts/testBackend';
import type * as HookModule from './useExtraPrice';

const order = { id: 40_344, quantity: 8 } as Order;

const backend = testBackend();
let useExtraPrice: typeof HookModule.useExtraPrice;

beforeAll(async () => {
  const { Auth }: typeof AuthModule = require('@/core/auth');
  ({ useExtraPrice } = require('./useExtraPrice'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password, remember_me: true });
});

const asked = () => backend.requests.filter(({ path }) => path.endsWith('/get-price/')).length;

test('only the price of the very size on the screen can be agreed to', async () => {
  const screen = await mountHook(() => {
    const [size, setSize] = useState(8);
    return { ...useExtraPrice(order, size), setSize };
  });
  // The reply for one more page arrives after the reply for two more.
  backend.faults.add({ path: /get-price/, times: 1, body: { price: 1 }, delayMs: 1500 });
  screen.current.setSize(9);
  await until(() => asked() === 1);
  screen.current.setSize(10);
  await until(() => screen.current.canAgree);
  const { quote } = screen.current;
  expect(quote).toEqual({ size: 10, price: expect.any(Number) });
  expect(quote?.price).toBeGreaterThan(1);

  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(screen.current).toMatchObject({ quote, canAgree: true });
  screen.current.setSize(11);
  await until(() => !screen.current.canAgree);
  expect(screen.current.quote).toBeUndefined();
  screen.unmount();
});
