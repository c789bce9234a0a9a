import type { OrderFile } from '@/core/records/file';
import { Storage } from '@/core/storage';
import { commentFiles } from './commentFiles';

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

it('finds again what the server still has, and nothing else', async () => {
  const expiries = { 1: inHours(10), 2: inHours(-1), 3: inHours(30), 4: undefined };
  const files = Object.entries(expiries).map(
    ([id, expiration_date]) => ({ id: Number(id), expiration_date }) as OrderFile,
  );
  await commentFiles.keep(512, files);
  expect((await commentFiles.read(512)).map(({ id }) => id)).toEqual([1, 3]);
  expect(await commentFiles.read(513)).toEqual([]);
  await Storage.storeData('endFileList512', '{"half of');
  expect(await commentFiles.read(512)).toEqual([]);
});
