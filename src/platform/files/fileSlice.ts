import type { LocalFile } from './localFile';

/** The bytes from `start` up to `end` of a picked file; the rest of it is not read. */
export async function readSlice({ blob, path }: LocalFile, start: number, end: number) {
  if (!blob) throw new Error(`No file behind ${path}`);
  return new Uint8Array(await blob.slice(start, end).arrayBuffer());
}

export const sizeOf = (_path: string, blob?: Blob): number | undefined => blob?.size;

/** Whether a picked file is still there. It does not outlast its page. */
export const isOnPhone = ({ blob }: LocalFile) => blob !== undefined;
