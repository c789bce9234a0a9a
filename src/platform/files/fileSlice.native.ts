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

/** In bytes, as the phone's own copy has it: where the file comes from they may be unknown, or 0. */
export const sizeOf = (path: string, _blob?: Blob): number | undefined =>
  new File(path).size ?? undefined;

/**
 * Where a picked file is now, or nothing: the phone clears its copies when it needs the room. On an
 * iPhone, each update of the app moves them along with its folders.
 */
export function findOnPhone({ path }: LocalFile) {
  const file = new File(path.replace(/^.*\/Library\/Caches(?=\/)/, Paths.cache.uri));
  return file.exists ? file.uri : undefined;
}
