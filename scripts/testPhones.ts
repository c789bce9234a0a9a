import { type Phone, phone } from '../backend/server/phone';
import { testBackend } from './testBackend';

/** A backend for the tests of one file. A customer and a writer sign in before each test. */
export function testPhones() {
  const backend = testBackend();
  const customer = {} as Phone;
  const writer = {} as Phone;
  beforeEach(async () => {
    backend.reset();
    Object.assign(customer, await phone(backend, backend.accounts.customer));
    Object.assign(writer, await phone(backend, backend.accounts.writer));
  });
  afterEach(() => [customer, writer].forEach((one) => one.close()));
  return { backend, customer, writer };
}
