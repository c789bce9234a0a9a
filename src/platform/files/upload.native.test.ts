import { type Backend, startBackend } from '../../../backend';
import type * as PhoneUpload from './upload.native';

const mockDisk = new Map<string, Uint8Array>();

jest.mock('expo-file-system', () => {
  class File {
    readonly uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    create = () => void mockDisk.set(this.uri, new Uint8Array());
    delete = () => void mockDisk.delete(this.uri);
    open() {
      let at = 0;
      const bytes = () => mockDisk.get(this.uri) ?? new Uint8Array();
      return {
        size: bytes().length,
        readBytes: (length: number) => bytes().slice(at, (at += length)),
        writeBytes: (more: Uint8Array) =>
          void mockDisk.set(this.uri, new Uint8Array([...bytes(), ...more])),
        close: () => undefined,
      };
    }
    async upload(url: string, { headers }: { headers: Record<string, string> }) {
      const body = new Uint8Array(mockDisk.get(this.uri) ?? []);
      return { status: (await fetch(url, { method: 'POST', headers, body })).status };
    }
  }
  return { File, FileMode: {}, UploadType: {}, Paths: { cache: 'cache' } };
});
jest.mock('expo-crypto', () => ({ randomUUID: () => 'a-b-c' }));

const { postFile } = jest.requireActual<typeof PhoneUpload>('./upload.native');

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

it('sends a form that the storage reads, its fields first, and leaves nothing behind', async () => {
  const content = new TextEncoder().encode('A sample\r\n--a-b of a “chapter”');
  mockDisk.set('picked', content);
  let stored: Buffer | undefined;
  const { url, data } = backend.files.ticket(backend.origin, {
    path: 'uploads/1.pdf',
    type: 'application/pdf',
    maxBytes: 1000,
    onStored: ({ body }) => (stored = body),
  });
  const file = { path: 'picked', mime: 'application/pdf' };
  expect(await postFile({ url, fields: data, file, filename: 'A "final" essay.pdf' })).toBe(204);
  expect(stored?.equals(content)).toBe(true);
  expect([...mockDisk.keys()]).toEqual(['picked']);
});
