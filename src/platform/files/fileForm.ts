import type { LocalFile } from './localFile';

export interface FileForm {
  url: string;
  /** Go before the file, in this order. */
  fields: Record<string, string>;
  file: LocalFile;
  filename: string;
  signal?: AbortSignal;
  /** Called with the part that has been sent, from 0 to 1. */
  onProgress?: (sent: number) => void;
}
