import type { OrderFile } from '@/core/records/file';
import type { KeptFile } from '@/platform/files/keptFile';
import type { FilePlace } from './fileRights';

/** Identity and payment documents, which are deleted from the phone when the user signs out. */
const PRIVATE_KINDS = ['pk', 'application'];

/** Where the phone keeps its copy of a file. */
export const keptFileOf = ({ id, file_name }: OrderFile, { type = 'customer' }: FilePlace) =>
  ({
    folder: PRIVATE_KINDS.includes(type) ? 'session' : 'files',
    name: `${id}-${file_name}`,
  }) satisfies KeptFile;
