import { type Backend, type BackendOptions, startBackend } from '../backend';

/**
 * A local backend for the tests of one file, which the services that are loaded after this talk to.
 * It can be used as soon as the first test or a later `beforeAll` runs.
 */
export function testBackend(options?: BackendOptions): Backend {
  const backend = {} as Backend;
  // The first test to load the services has them compiled, which takes long on a busy machine.
  jest.setTimeout(60_000);
  beforeAll(async () => {
    jest.spyOn(console, 'log').mockImplementation();
    Object.assign(backend, await startBackend(options));
    globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
  });
  afterAll(() => backend.close?.());
  return backend;
}
