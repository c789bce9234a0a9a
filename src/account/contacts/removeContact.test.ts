import type { Auth as AuthType } from '@/core/auth';
import { accountById } from '../../../backend/server/world';
import { testBackend } from '../../../scripts/testBackend';
import type { removeContact as removeType } from './removeContact';

const backend = testBackend();
const KNOWN = '+12025550143';
const OTHER = '+12025550199';
let removeContact: typeof removeType;

beforeEach(async () => {
  backend.reset();
  const { Auth }: { Auth: typeof AuthType } = require('@/core/auth');
  ({ removeContact } = require('./removeContact'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
});

it('is content when another phone has removed the number already', async () => {
  await expect(removeContact('phone', OTHER)).resolves.toBeUndefined();
});

it('tells why a number cannot be removed', async () => {
  const phones = accountById(backend, backend.accounts.customer.id)?.info.phone;
  phones?.push({ value: OTHER, confirmed: false });
  const body = { message: 'Not now' };
  backend.faults.add({ path: /phone\/delete/, times: 1, status: 400, body });
  await expect(removeContact('phone', OTHER)).rejects.toMatchObject(body);
  expect(phones).toMatchObject([{ value: KNOWN }, { value: OTHER }]);
});
