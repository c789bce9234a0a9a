import { logged } from '@/core/log';
import type { OrderFile } from '@/core/records/file';
import { shareFiles } from '@/platform/files/keptFiles';
import type { FilePlace } from './fileRights';
import { keptFileOf } from './keptFileOf';
import { reportFile } from './reportFile';

/** The copies of several files on the phone. */
export const FilesService = {
  /** Hands them to other apps, in their order. */
  async shareFiles(files: OrderFile[], place: FilePlace) {
    await share(files, place);
    reportFile('share');
  },
};

/** A failure needs no message: the user sees that no sheet opens. */
export const share = (files: OrderFile[], place: FilePlace) =>
  shareFiles(files.map((file) => keptFileOf(file, place))).catch(logged('Share file err'));
