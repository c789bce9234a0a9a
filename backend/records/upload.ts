import type { OrderFile } from '@/core/records/file';

/** A file that a user handed in. */
export interface StoredUpload {
  userId: number;
  /** Which list it belongs to, such as "application/samples". */
  place: string;
  /** Below the address of stored files. */
  path: string;
  file: OrderFile;
  /** When writers who were not hired have opened it, by their ids. */
  openedBy?: Record<number, string>;
}
