import { type ApiClient, apiClient } from '../backend/server/apiClient';
import { testBackend } from './testBackend';

/** A backend for the tests of one file. A customer and a writer sign in before each test. */
export function testClients() {
  const backend = testBackend();
  const customer = {} as ApiClient;
  const writer = {} as ApiClient;
  beforeEach(async () => {
    backend.reset();
    Object.assign(customer, await apiClient(backend, backend.accounts.customer));
    Object.assign(writer, await apiClient(backend, backend.accounts.writer));
  });
  afterEach(() => [customer, writer].forEach((one) => one.close()));
  return { backend, customer, writer };
}
