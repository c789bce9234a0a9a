import type * as PhoneFiles from './keptFiles.native';

/** A phone's disk: texts by address. */
const mockDisk = new Map<string, string>();
let mockBreaks = false;

jest.mock('expo-file-system', () => {
  class Entry {
    readonly uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get name() {
      return this.uri.split('/').pop();
    }
    get exists() {
      return [...mockDisk.keys()].some((uri) => uri === this.uri || uri.startsWith(`${this.uri}/`));
    }
    get size() {
      return this.list().reduce((sum, { uri }) => sum + (mockDisk.get(uri)?.length ?? 0), 0);
    }
    list(): Entry[] {
      const within = [...mockDisk.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));
      return within.map((uri) => new Entry(uri));
    }
    create() {}
    delete() {
      for (const uri of mockDisk.keys()) if (uri.startsWith(this.uri)) mockDisk.delete(uri);
    }
  }
  class File extends Entry {
    async move(to: Entry) {
      mockDisk.set(to.uri, mockDisk.get(this.uri) ?? '');
      mockDisk.delete(this.uri);
    }
    // Android writes straight into the target. A failed download leaves an incomplete file there.
    static createDownloadTask(url: string, to: Entry) {
      return {
        async downloadAsync() {
          mockDisk.set(to.uri, url.slice(0, 5));
          if (mockBreaks) throw new Error('The connection broke');
          mockDisk.set(to.uri, url);
        },
      };
    }
  }
  return { File, Directory: Entry, Paths: { document: 'file://documents', cache: 'file://cache' } };
});
jest.mock('expo-crypto', () => ({ randomUUID: () => 'random' }));
jest.mock('react-native-file-viewer-turbo', () => ({}));
jest.mock('react-native-share', () => ({}));

const phone = jest.requireActual<typeof PhoneFiles>('./keptFiles.native');
const essay = { folder: 'files', name: '7-../essay.pdf' } as const;
const passport = { folder: 'session', name: '8-passport.png' } as const;

beforeEach(() => {
  mockDisk.clear();
  mockBreaks = false;
});

it('leaves what was there when a download breaks off, and nothing half written', async () => {
  mockBreaks = true;
  await expect(phone.keepFile(essay, 'https://files/1')).rejects.toThrow();
  expect(await phone.isKept(essay)).toBe(false);
  expect(mockDisk.size).toBe(0);

  mockBreaks = false;
  await phone.keepFile(essay, 'https://files/1');
  mockBreaks = true;
  await expect(phone.keepFile(essay, 'https://files/2')).rejects.toThrow();
  expect([...mockDisk]).toEqual([['file://documents/files/7-.._essay.pdf', 'https://files/1']]);
});

it('asks for a link in the one way that Android reads', async () => {
  await phone.keepFile(essay, 'https://files/My essay|50%.pdf?key=a%20b');
  expect([...mockDisk.values()]).toEqual(['https://files/My%20essay%7C50%25.pdf?key=a%20b']);
});

it('drops with the session what is private', async () => {
  await phone.keepFile(essay, 'https://files/1');
  await phone.keepFile(passport, 'https://files/2');
  mockDisk.set('file://cache/ImagePicker/passport.png', 'A photo');
  mockDisk.set('file://cache/ImagePicker/map.png', 'For an order that waits');
  phone.keepPicked(['file://private/cache/ImagePicker/map.png']);
  await phone.dropSessionFiles();
  expect([...mockDisk.keys()]).toEqual([
    'file://documents/files/7-.._essay.pdf',
    'file://cache/ImagePicker/map.png',
  ]);
});

it('clears what it has downloaded, and nothing that others keep beside it', async () => {
  mockDisk.set('file://documents/other-store.db', 'settings');
  await phone.keepFile(essay, 'https://files/1');
  await phone.keepFile(passport, 'https://files/2');
  expect(await phone.keptBytes()).toBe('https://files/1https://files/2'.length);
  await phone.dropAllFiles();
  expect([...mockDisk.keys()]).toEqual(['file://documents/other-store.db']);
  expect(await phone.keptBytes()).toBe(0);
});
