import { Auth } from '@/core/auth';
import { FileUpload } from '@/core/files/FileUpload';
import { FileUploaderService } from '@/core/files/FileUploaderService';
import { uploadTargets } from '@/core/files/uploadTarget';
import {
  pickDocuments,
  pickPhotos,
  picturesOfLastRun,
  takePhoto,
} from '@/platform/files/filePicker';
import type { LocalFile } from '@/platform/files/localFile';
import { type Access, checkPermission, requestPermission } from '@/platform/files/permissions';
import { showAlert } from '@/platform/screen/alert';
import { openSettings } from '@/platform/web/links';
import { actionSheet } from '@/ui/sheet/actionSheet';
import { until } from '../../backend/server/until';
import { mountHook } from '../../scripts/mountHook';
import { FileUploadFacade } from './FileUploadFacade';
import { useUploads } from './useUploads';

jest.mock('@/platform/screen/alert');
jest.mock('@/platform/files/filePicker', () => ({
  takePhoto: jest.fn(),
  pickPhotos: jest.fn(),
  pickDocuments: jest.fn(),
  picturesOfLastRun: jest.fn(async () => []),
}));
jest.mock('@/platform/web/links');
jest.mock('@/platform/files/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
}));
jest.mock('@/ui/sheet/actionSheet');

const upload = jest.spyOn(FileUpload.prototype, 'upload').mockResolvedValue();
const target = { ...uploadTargets.customerFiles(512), order_id: 512 };
const picture = (index: number): LocalFile => ({
  path: `file:///cache/${index}.jpg`,
  mime: 'image/jpeg',
  size: 10,
});

const choose = (source: number) =>
  jest.mocked(actionSheet).mockImplementationOnce((_options, answer) => answer(source));
const allow = (access: Access) => jest.mocked(checkPermission).mockResolvedValue(access);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  FileUploaderService.queue.next([]);
  allow('granted');
  Auth.setCurrentUserValue({ id: 1, role: 'customer', email: 'a@b.test', state: 'active' });
});

it.each([
  { source: 0, pick: takePhoto, permission: 'camera' },
  { source: 1, pick: pickPhotos, permission: 'photos' },
  { source: 2, pick: pickDocuments, permission: 'photos' },
])('queues and starts whatever source $source gives', async ({ source, pick, permission }) => {
  const facade = new FileUploadFacade(target);
  facade.afterOpenFileCallback = jest.fn();
  choose(source);
  jest.mocked(pick).mockResolvedValueOnce(Array.from({ length: 12 }, (_, i) => picture(i)));
  await facade.showDialog();

  expect(checkPermission).toHaveBeenCalledWith(permission);
  const queued = FileUploaderService.queue.value.map(({ file }) => file);
  expect(facade.afterOpenFileCallback).toHaveBeenCalledWith(queued);
  expect(queued[3]).toMatchObject({ filename: '3.jpg', order_id: 512 });
  expect(new Set(queued.map(({ front_id }) => front_id)).size).toBe(12);
  expect(upload).toHaveBeenCalledTimes(12);
});

it.each([
  { who: 'a guest', showTypes: false, signedIn: false },
  { who: 'a writer who first chooses the type', showTypes: true, signedIn: true },
])('queues the files of $who and waits', async ({ showTypes, signedIn }) => {
  if (!signedIn) Auth.setCurrentUserValue(null);
  choose(1);
  jest.mocked(pickPhotos).mockResolvedValueOnce([picture(1)]);
  await new FileUploadFacade(target, showTypes).showDialog();
  expect(FileUploaderService.queue.value).toHaveLength(1);
  expect(upload).not.toHaveBeenCalled();
});

it('keeps the former files when the user picks none', async () => {
  FileUploaderService.addToQueue(
    [{ ...picture(1), front_id: 'aaaaaaa', filename: '1.jpg' }],
    target,
  );
  for (const source of [2, 3]) {
    choose(source);
    jest.mocked(pickDocuments).mockRejectedValueOnce(new Error('No picker'));
    await new FileUploadFacade(target).showDialog();
  }
  expect(FileUploaderService.queue.value).toHaveLength(1);
});

it('offers the photo that was taken while the phone had closed the app', async () => {
  jest.mocked(picturesOfLastRun).mockResolvedValueOnce([picture(7)]);
  const opened = new FileUploadFacade(target).showDialog();
  await until(() => jest.mocked(showAlert).mock.calls.length > 0);
  const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  buttons.find(({ text }) => text === 'Add')?.onPress?.();
  await opened;
  expect(FileUploaderService.queue.value.map(({ file }) => file.filename)).toEqual(['7.jpg']);
  expect(actionSheet).not.toHaveBeenCalled();
});

describe('access to the camera', () => {
  const open = async () => {
    choose(0);
    jest.mocked(takePhoto).mockResolvedValueOnce([]);
    await new FileUploadFacade(target).showDialog();
    return jest.mocked(takePhoto).mock.calls.length === 1;
  };

  it('is asked for once more before the camera opens, which then may refuse', async () => {
    allow('denied');
    jest.mocked(requestPermission).mockResolvedValueOnce('denied');
    expect(await open()).toBe(true);
    expect(requestPermission).toHaveBeenCalledWith('camera');
  });

  it.each([
    ['blocked', /blocked access to the camera.* go to settings/, ['Got It', 'Go to settings']],
    ['unavailable', /unavailable/, ['Got It']],
  ] as const)('that is %s ends the attempt with an alert', async (access, message, buttons) => {
    allow(access);
    expect(await open()).toBe(false);
    const [title, text, shown = []] = jest.mocked(showAlert).mock.lastCall ?? [];
    expect([title, text]).toEqual(['Warning!', expect.stringMatching(message)]);
    expect(shown.map((button) => button.text)).toEqual(buttons);
    shown.at(-1)?.onPress?.();
    expect(openSettings).toHaveBeenCalledTimes(access === 'blocked' ? 1 : 0);
  });
});

it('shows what was picked once, also after another choice was canceled', async () => {
  const screen = await mountHook(() => useUploads(target));
  choose(1);
  jest.mocked(pickPhotos).mockResolvedValueOnce([picture(1)]);
  await screen.current.upload(target);
  choose(3);
  await screen.current.upload(target);
  await until(() => screen.current.uploads.length > 0);
  expect(screen.current.uploads).toHaveLength(1);
  screen.unmount();
});
