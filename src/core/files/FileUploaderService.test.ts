import { JSDOM, VirtualConsole } from 'jsdom';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import type * as SessionModule from '../auth/session';
import type * as ConstantsModule from '../constants';
import { flashes } from '../failures/flash';
import type * as HttpModule from '../http/httpClient';
import type * as SocketModule from '../live/socket';
import type { UserBlock } from '../records/account';
import type { FileUpload } from './FileUpload';
import type * as ServiceModule from './FileUploaderService';
import type * as PickedFileModule from './pickedFile';
import type * as SendFilesModule from './sendFiles';
import type * as UploadAvatarModule from './uploadAvatar';
import { uploadTargets } from './uploadTarget';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Constants: typeof ConstantsModule.Constants;
let HttpClient: typeof HttpModule.HttpClient;
let Ws: typeof SocketModule.Ws;
let signedOut: typeof SessionModule.signedOut;
let signInNeeded: typeof SessionModule.signInNeeded;
let FileUploaderService: typeof ServiceModule.FileUploaderService;
let pickedFile: typeof PickedFileModule.pickedFile;
let sendFiles: typeof SendFilesModule.sendFiles;
let uploadAvatar: typeof UploadAvatarModule.uploadAvatar;
let browser: JSDOM['window'];
const told: string[] = [];

const target = uploadTargets.applicationDocuments(4127, 'samples');

beforeAll(async () => {
  // Only a browser's request tells how much of a file it has sent.
  browser = new JSDOM('', { url: backend.origin, virtualConsole: new VirtualConsole() }).window;
  Object.assign(globalThis, {
    XMLHttpRequest: browser.XMLHttpRequest,
    FormData: browser.FormData,
  });
  ({ Auth } = require('../auth'));
  ({ Constants } = require('../constants'));
  ({ HttpClient } = require('../http/httpClient'));
  ({ Ws } = require('../live/socket'));
  ({ signedOut, signInNeeded } = require('../auth/session'));
  ({ FileUploaderService } = require('./FileUploaderService'));
  ({ pickedFile } = require('./pickedFile'));
  ({ sendFiles } = require('./sendFiles'));
  ({ uploadAvatar } = require('./uploadAvatar'));
});
flashes.subscribe(({ text }) => told.push(text));

beforeEach(async () => {
  backend.reset();
  backend.state.uploads = [];
  const { email, password, id } = backend.accounts.applicant;
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  await Constants.getDirectory();
  Ws.start();
  await until(() => backend.stream.connections(id) === 1);
});
afterEach(() => {
  signedOut.next();
  Ws.close();
});

const local = (name: string, text = 'A sample') => ({
  path: 'blob:1',
  name,
  mime: 'application/pdf',
  size: text.length,
  blob: new browser.Blob([text], { type: 'application/pdf' }),
});

function start(...names: string[]) {
  const files = names.map((name) => pickedFile(local(name)));
  return FileUploaderService.uploadNow(files, target) as [FileUpload, ...FileUpload[]];
}

const is =
  (status: FileUpload['state']['status']) =>
  ({ state }: FileUpload) =>
    state.status === status;
const follow = (item: FileUpload) => {
  const steps: [string | undefined, number][] = [];
  item.changes.subscribe(({ status, progress }) => steps.push([status, progress]));
  return steps;
};
const polls = () => backend.requests.filter(({ path }) => path.includes('check_file')).length;
const answer = (item: FileUpload, payload: object, stream = target.stream) =>
  backend.stream.send(
    backend.accounts.applicant.id,
    JSON.stringify({ stream, payload: { ...payload, file: { front_id: item.file.front_id } } }),
  );

it('sends several files at once, each up to the answer of the server', async () => {
  const items = start('one.pdf', 'two.pdf', 'three.pdf');
  const steps = items.map(follow);
  await until(() => items.every(is('success')));
  for (const own of steps) {
    expect(own.at(-1)).toEqual(['success', 100]);
    expect(Math.max(...own.slice(0, -1).map(([, progress]) => progress))).toBeLessThanOrEqual(95);
  }
  const stored = backend.state.uploads.map(({ file }) => file);
  expect(items.map(({ state }) => state.response)).toEqual(
    expect.arrayContaining(stored.map((file) => expect.objectContaining({ id: file.id }))),
  );
  expect(stored.map(({ file_name }) => file_name).sort()).toEqual([
    'one.pdf',
    'three.pdf',
    'two.pdf',
  ]);
});

it('goes on with a file once its user has signed in again', async () => {
  backend.sessions.clear();
  const asked = new Promise<void>((resolve) => signInNeeded.subscribe(resolve));
  const [item, cancelled] = start('one.pdf', 'two.pdf');
  await asked;
  cancelled?.cancel();
  const { email, password } = backend.accounts.applicant;
  await Auth.login({ email, password });
  await until(() => is('success')(item));
  expect(backend.state.uploads).toHaveLength(1);
});

describe('an upload whose answer the stream has missed', () => {
  beforeEach(() => {
    backend.stream.silence(true);
    jest.useFakeTimers({
      doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'],
    });
  });
  afterEach(() => jest.useRealTimers());

  it('is found by a request 30 seconds after the transfer has ended', async () => {
    const [item] = start('essay.pdf');
    await until(() => backend.state.uploads.length === 1);
    await until(() => jest.getTimerCount() === 1);
    jest.advanceTimersByTime(29_999);
    expect(polls()).toBe(0);
    jest.advanceTimersByTime(1);
    await until(() => is('success')(item));
    expect(item.state.response).toMatchObject({ file_name: 'essay.pdf' });
  });

  it('is found by a request as soon as the stream is back', async () => {
    const [item] = start('essay.pdf');
    await until(() => backend.state.uploads.length === 1);
    await until(() => jest.getTimerCount() === 1);
    backend.stream.drop();
    await until(() => !Ws.isOpened);
    Ws.start();
    await until(() => is('success')(item));
    expect(jest.getTimerCount()).toBe(0);
  });

  it('fails when the server knows nothing of it after 86 questions', async () => {
    const ask = jest.spyOn(HttpClient, 'get').mockRejectedValue({ code: 'not_found' });
    const [item] = start('essay.pdf');
    await until(() => backend.state.uploads.length === 1);
    await until(() => jest.getTimerCount() === 1);
    await jest.advanceTimersByTimeAsync(30_000 + 85 * 10_000);
    expect(ask).toHaveBeenCalledTimes(86);
    expect(item.state.status).toBe('progress');
    await jest.advanceTimersByTimeAsync(10_000);
    expect(item.state.response).toEqual({ error: { message: 'File upload is failed' } });
    expect(ask).toHaveBeenCalledTimes(86);
    ask.mockRestore();
  });
});

it.each([
  { storage: 'refuses it', fault: { status: 403 } },
  { storage: 'breaks the connection', fault: { drop: 'before' as const } },
])('fails at once when the storage $storage, and leaves the others alone', async ({ fault }) => {
  backend.faults.add({ path: '/files/', times: 1, ...fault });
  const items = start('one.pdf', 'two.pdf');
  await until(() => items.every(({ state }) => /success|error/.test(state.status ?? '')));
  expect(items.map(({ state }) => state.status).sort()).toEqual(['error', 'success']);
  const failed = items.find(is('error'));
  expect(failed?.state).toEqual({ status: 'error', progress: 0, response: {} });
  // No card shows it.
  await until(() => told.includes(`${failed?.file.filename}: File upload is failed`));
  // The stream is back after a gap.
  Ws.reopened.next();
  await until(() => items.every(is('success')));
});

it('sends no file twice that the storage has taken without a word', async () => {
  backend.stream.silence(true);
  backend.faults.add({ path: '/files/', times: 2, drop: 'middle' });
  const lost = await sendFiles(
    [pickedFile(local('one.pdf')), pickedFile(local('two.pdf'))],
    target,
  );
  expect(lost).toHaveLength(2);

  const mend = backend.faults.add({ path: /check_file/, status: 503 });
  expect(await sendFiles(lost, target)).toHaveLength(2);
  mend();
  // The files as the phone stored them before they were sent.
  const kept = lost.map((file) => ({ ...file, mayBeStored: undefined }));
  expect(await sendFiles(kept, target)).toEqual([]);
  expect(backend.state.uploads).toHaveLength(2);
});

it('shows no message for a lost file when the caller will send it again', async () => {
  backend.faults.add({ path: target.url, status: 503 });
  await sendFiles([pickedFile(local('kept.pdf'))], target);
  start('sent once.pdf');
  await until(() => told.includes('sent once.pdf: File upload is failed'));
  expect(told).not.toContain('kept.pdf: File upload is failed');
});

it('tells the user why the server does not want a file', async () => {
  backend.faults.add({
    path: target.url,
    status: 400,
    body: { message: 'This section is closed' },
  });
  const [shown] = start('shown.pdf');
  await until(() => is('error')(shown));
  // The card appears a little later and shows the reason.
  const hide = shown.show(() => undefined);
  const [item] = start('essay.pdf');
  await until(() => is('error')(item));
  expect(item.state.response).toMatchObject({ isRefused: true });
  await until(() => told.includes('essay.pdf: This section is closed'));
  expect(told).not.toContain('shown.pdf: This section is closed');
  hide();
});

it('tells of a file that the phone has dropped, and does not try it again', async () => {
  const dropped = { ...pickedFile(local('old.pdf')), blob: undefined };
  const [item] = FileUploaderService.uploadNow([dropped], target);
  await until(() =>
    told.includes('old.pdf: This phone no longer has the file. Please add it again'),
  );
  expect(item?.isRefused).toBe(true);
});

it('cancels a transfer, and sends the file again when asked', async () => {
  const restore = backend.faults.add({ path: '/files/', delayMs: 500 });
  const send = jest.spyOn(browser.XMLHttpRequest.prototype, 'send');
  const abort = jest.spyOn(browser.XMLHttpRequest.prototype, 'abort');
  const [item] = start('essay.pdf');
  await until(() => send.mock.calls.length === 1);
  item.cancel();
  expect(item.state).toEqual({ status: 'cancel', progress: 0 });
  expect(abort).toHaveBeenCalledTimes(1);
  restore();
  await item.upload();
  await until(() => is('success')(item));
  expect(backend.state.uploads).toHaveLength(1);
});

it('takes only the answers that are meant for it', async () => {
  backend.faults.add({ path: '/files/', status: 204 });
  const [one, two] = start('one.pdf', 'two.pdf') as [FileUpload, FileUpload];
  await until(() => is('progress')(one) && is('progress')(two));
  const refusal = { event: 'file_upload_error', error_text: 'This file is damaged' };
  answer(one, refusal, 'customer_files');
  answer(two, refusal);
  await until(() => is('error')(two));
  expect(two.state.response).toEqual({ error: { message: 'This file is damaged' } });
  expect(one.state.status).toBe('progress');
  answer(two, { event: 'file_upload_success' });
  await until(() => is('success')(two));
});

it('ends uploads with the session', async () => {
  backend.faults.add({ path: '/files/', delayMs: 500 });
  const [last] = start('last.pdf');
  await until(() => backend.requests.some(({ path }) => path === target.url));
  signedOut.next();
  expect(last.state.status).toBe('cancel');
  expect(FileUploaderService.queue.value).toEqual([]);
});

describe('the avatar', () => {
  const image = () => ({ ...local('', 'A picture'), mime: 'image/png' });

  it('is there when its upload resolves', async () => {
    await uploadAvatar(image());
    const block = await HttpClient.get<UserBlock>('/user/block-info/');
    expect(backend.files.read(block?.avatar ?? '')).toMatchObject({
      type: 'image/png',
      body: Buffer.from('A picture'),
    });
  });

  it.each([{ status: 400 }, { drop: 'before' as const }])(
    'rejects when the storage does not take it: %p',
    async (fault) => {
      backend.faults.add({ path: '/files/', ...fault });
      await expect(uploadAvatar(image())).rejects.toBeDefined();
    },
  );
});
