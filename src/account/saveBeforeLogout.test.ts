import type { FileUpload } from '@/core/files/FileUpload';
import { FileUploaderService } from '@/core/files/FileUploaderService';
import { uploadTargets } from '@/core/files/uploadTarget';
import { userConfirms } from '@/ui/confirm';
import { saveBeforeLogout } from './saveBeforeLogout';

jest.mock('@/ui/confirm');

const file = { front_id: 'a1b2c3d', filename: 'essay.pdf', path: '', name: '', mime: '', size: 1 };
const refused = { error: { message: 'Too large' }, isRefused: true };

test.each<[string, (item: FileUpload) => void, boolean]>([
  ['waits for its type', () => {}, true],
  ['got lost on the way', (item) => item.failed(), true],
  ['was refused', (item) => item.failed(refused), false],
  ['was cancelled', (item) => item.cancel(), false],
])('signing out with a file that %s', async (_, happen, asks) => {
  const [item] = FileUploaderService.addToQueue([file], uploadTargets.writerFiles(1));
  item?.show(() => {});
  if (item) happen(item);
  jest.mocked(userConfirms).mockReset().mockResolvedValue(false);
  expect(await saveBeforeLogout()).toBe(!asks);
  expect(userConfirms).toHaveBeenCalledTimes(asks ? 1 : 0);
});
