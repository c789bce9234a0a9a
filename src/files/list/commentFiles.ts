import dayjs from 'dayjs';
import type { OrderFile } from '@/core/records/file';
import { Storage } from '@/core/storage';

const keyOf = (orderId: number) => `endFileList${orderId}`;

/** The files of a comment that is not sent yet, so that the user finds them again. */
export const commentFiles = {
  keep: (orderId: number, files: OrderFile[]) =>
    Storage.storeData(keyOf(orderId), JSON.stringify(files)),

  /** Those that the server still has. */
  async read(orderId: number): Promise<OrderFile[]> {
    const files = parsed(await Storage.getData(keyOf(orderId)));
    return files.filter(({ expiration_date }) => dayjs(expiration_date ?? null).isAfter(dayjs()));
  },
};

function parsed(text?: string | null): OrderFile[] {
  try {
    const files: unknown = JSON.parse(text ?? '');
    return Array.isArray(files) ? (files as OrderFile[]) : [];
  } catch {
    return [];
  }
}
