import type { LocalFile } from './localFile';

/** The bytes from `start` up to `end` of a picked file; the rest of it is not read. */
export async function readSlice({ blob, path }: LocalFile, start: number, end: number) {
  if (!blob) throw new Error(`No file behind ${path}`);
  return new Uint8Array(await blob.slice(start, end).arrayBuffer());
}

export const sizeOf = (_path: string, blob?: Blob): number | undefined => blob?.size;

/** The address of a picked file, or undefined after the page was loaded again. */
export const findOnPhone = ({ blob, path }: LocalFile) => (blob ? path : undefined);
