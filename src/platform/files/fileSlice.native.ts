import { File, FileMode, Paths } from 'expo-file-system';
import type { LocalFile } from './localFile';

/** The bytes from `start` up to `end` of a picked file; the rest of it is not read. */
export async function readSlice(
  { path }: LocalFile,
  start: number,
  end: number,
): Promise<Uint8Array> {
  const handle = new File(path).open(FileMode.ReadOnly);
  try {
    handle.offset = start;
    return handle.readBytes(end - start);
  } finally {
    handle.close();
  }
}

/**
 * In bytes, measured on the phone's own copy: the app that a file comes from may report none, or 0.
 */
export const sizeOf = (path: string, _blob?: Blob): number | undefined =>
  new File(path).size ?? undefined;

/**
 * The current address of a picked file, or undefined if the phone has deleted its copy to free
 * space. On an iPhone, each update of the app moves its folders, and the copies with them.
 */
export function findOnPhone({ path }: LocalFile) {
  const file = new File(path.replace(/^.*\/Library\/Caches(?=\/)/, Paths.cache.uri));
  return file.exists ? file.uri : undefined;
}
