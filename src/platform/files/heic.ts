import { ImageManipulator } from 'expo-image-manipulator';
import { reportFault } from '../measuring/monitoring';
import { sizeOf } from './fileSlice';
import type { LocalFile } from './localFile';

const isHeic = ({ mime, name = '' }: LocalFile) =>
  /^image\/hei[cf]/.test(mime) || /\.hei[cf]$/i.test(name);

/** The same files with a JPEG for each HEIC picture, the phones' own format that few programs open. */
export async function withoutHeic(files: LocalFile[]) {
  const readable: LocalFile[] = [];
  // One after the other: each takes a lot of memory.
  for (const file of files) readable.push(isHeic(file) ? await toJpeg(file) : file);
  return readable;
}

async function toJpeg(file: LocalFile): Promise<LocalFile> {
  // A browser cannot convert it.
  if (file.blob) return file;
  try {
    const picture = await ImageManipulator.manipulate(file.path).renderAsync();
    const { uri } = await picture.saveAsync({ compress: 0.9 });
    const name = file.name?.replace(/\.[^.]*$/, '.jpg');
    return { path: uri, name, mime: 'image/jpeg', size: sizeOf(uri) };
  } catch (failure) {
    reportFault('Turn a HEIC picture into JPEG', failure as Error);
    return file;
  }
}
