/** @jest-environment jsdom */
import { TextEncoder } from 'node:util';
import { openFile } from './keptFiles';

// jsdom has none.
Object.assign(globalThis, { TextEncoder });

test.each([
  ['image/png', true],
  ['application/pdf', true],
  ['text/html', false],
  ['image/svg+xml', false],
  ['', false],
])('a file of type "%s" opens in the page of the app: %s', async (type, opens) => {
  const found = { headers: new Map([['content-type', type]]), blob: async () => new Blob() };
  Object.assign(globalThis, { caches: { open: async () => ({ match: async () => found }) } });
  URL.createObjectURL = () => 'blob:kept';
  const open = jest.spyOn(window, 'open').mockReturnValue(window);
  const save = jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation();
  await openFile({ folder: 'files', name: '7-notes' });
  expect([open.mock.calls.length, save.mock.calls.length]).toEqual(opens ? [1, 0] : [0, 1]);
  open.mockRestore();
  save.mockRestore();
});
