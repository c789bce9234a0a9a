import { type Backend, type BackendOptions, startBackend } from '../backend';

/**
 * Starts a local backend for the tests of one file. Load the services in a test or a later
 * `beforeAll`, not at the top of the file: they read the backend's address when they are loaded.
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
