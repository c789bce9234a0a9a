import type * as AuthModule from '@/core/auth';
import { flashes } from '@/core/failures/flash';
import type { OrderFile } from '@/core/records/file';
import type { KeptFile } from '@/platform/files/keptFile';
import * as disk from '@/platform/files/keptFiles';
import { type Backend, startBackend } from '../../../backend';
import type { FilePlace } from './fileRights';
import type * as ServiceModule from './FileService';

const mockDisk = new Map<string, string>();
const mockKey = ({ folder, name }: KeptFile) => `${folder}/${name}`;

// Node has neither a phone's disk nor a browser's store.
jest.mock('@/platform/files/keptFiles', () => ({
  isKept: async (file: KeptFile) => mockDisk.has(mockKey(file)),
  async keepFile(file: KeptFile, url: string) {
    const reply = await fetch(url);
    if (!reply.ok) throw new Error(`The answer was ${reply.status}`);
    mockDisk.set(mockKey(file), await reply.text());
  },
  dropFile: async (file: KeptFile) => void mockDisk.delete(mockKey(file)),
  dropSessionFiles: async () => undefined,
  openFile: jest.fn(async () => undefined),
  shareFiles: jest.fn(async () => undefined),
}));

const ORDER = 40_344;

let backend: Backend;
let Auth: typeof AuthModule.Auth;
let FileService: typeof ServiceModule.FileService;
const told: string[] = [];

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'Date'] });
  backend = await startBackend();
  globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
  ({ Auth } = require('@/core/auth'));
  ({ FileService } = require('./FileService'));
  flashes.subscribe(({ text }) => told.push(text));
});
afterAll(() => backend.close());
beforeEach(() => {
  backend.reset();
  mockDisk.clear();
  told.length = 0;
  jest.clearAllMocks();
});

async function signIn(person: 'customer' | 'writer') {
  const { email, password } = backend.accounts[person];
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
}

function fileOf(place: string): OrderFile {
  const upload = backend.state.uploads.find((one) => one.place === place);
  if (!upload) throw new Error(`No file at ${place}`);
  return upload.file;
}

const delivered = () => fileOf(`order/${ORDER}/executor`);
const asked = (path: RegExp) =>
  backend.requests.filter((request) => path.test(request.path)).length;
const tell = () => jest.advanceTimersByTimeAsync(1000);

it('comes once for all cards that show it, unopened, and once more only when it is gone', async () => {
  await signIn('customer');
  const cards = [1, 2].map(() => new FileService(delivered(), { type: 'executor' }));
  await Promise.all(cards.map((card) => card.downloadUnasked()));
  await new FileService(delivered(), { type: 'executor' }).downloadUnasked();
  expect(asked(/getlink/)).toBe(1);
  expect([...mockDisk.keys()]).toEqual([`files/${delivered().id}-Outline.docx`]);
  expect(disk.openFile).not.toHaveBeenCalled();

  mockDisk.clear();
  await new FileService(delivered(), { type: 'executor' }).downloadUnasked();
  expect(mockDisk.size).toBe(1);
});

it.each([
  [1_500_000, {}, true],
  [1_500_001, {}, false],
  [100, { is_deleted: true }, false],
])('of %i bytes %j comes unasked: %s', async (file_size, details, comes) => {
  await signIn('customer');
  const file = { ...delivered(), file_size, ...details };
  await new FileService(file, { type: 'executor' }).downloadUnasked();
  expect(mockDisk.size).toBe(Number(comes));
});

it('is not there after a link that had expired, and comes with the next one', async () => {
  await signIn('customer');
  backend.state.fileLinksLastMs = 0;
  const service = new FileService(delivered(), { type: 'executor' });
  await service.downloadFile();
  await tell();
  expect(told).toEqual(['Failed to download this file']);
  expect(service.copy.changes.value).toBe(false);
  expect(disk.openFile).not.toHaveBeenCalled();

  backend.state.fileLinksLastMs = 60_000;
  await service.downloadFile();
  expect(service.copy.changes.value).toBe(true);
  expect(disk.openFile).toHaveBeenCalledTimes(1);
});

it('does not open what was deleted on its way', async () => {
  await signIn('customer');
  const service = new FileService(delivered(), { type: 'executor' });
  const download = service.downloadFile();
  await service.copy.drop();
  await download;
  await tell();
  expect([mockDisk.size, told]).toEqual([0, []]);
  expect(disk.openFile).not.toHaveBeenCalled();
});

it('tells why it can not be had', async () => {
  await signIn('customer');
  const file = { ...delivered(), actions: { can_download: true } };
  const closed: FilePlace = { type: 'executor', actions: { is_download: false } };
  await new FileService(file, closed).downloadUnasked();
  await new FileService(file, closed).downloadFile();
  await tell();
  expect(told).toEqual(['File unavailable for download, please contact help center']);
  expect(asked(/getlink/)).toBe(0);
});

it('keeps its copy until the server has deleted it', async () => {
  await signIn('writer');
  const service = new FileService(delivered(), { type: 'executor', newActions: true });
  await service.downloadUnasked();
  const may = new FileService(
    { ...delivered(), actions: { can_delete: true } },
    { newActions: true },
  );
  backend.faults.add({ method: 'DELETE', path: /./, times: 1, status: 500 });
  expect(await may.deleteFile()).toBe(false);
  expect(mockDisk.size).toBe(1);
  backend.faults.add({ method: 'DELETE', path: /./, times: 1, drop: 'middle' });
  expect(await may.deleteFile()).toBe(true);
  expect(mockDisk.size).toBe(0);
  expect(may.copy.changes.value).toBe(false);
});

it.each([
  ['writer', 'temporary', '/files/tmp/7/'],
  ['customer', 'temporary', '/files/tmp/7/'],
  ['writer', 'customer', '/order/file/executor/delete/7/'],
  ['customer', 'executor', '/order/file/customer/delete/7/'],
  ['writer', 'pk', '/billing/payment-accounts/file/delete/7/'],
] as const)('of a %s in a list of kind %s is deleted at %s', async (person, type, path) => {
  await signIn(person);
  const file = { ...delivered(), id: 7 };
  await new FileService(file, { type, actions: { is_delete: true } }).deleteFile();
  const deletions = backend.requests.filter(({ method }) => method === 'DELETE');
  expect(deletions).toMatchObject([{ path }]);
});
