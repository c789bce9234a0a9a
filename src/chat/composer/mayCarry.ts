import { showAlert } from '@/platform/alert';

const MOST_FILES = 10;

/** Whether a message may take so many files along; if not, the user is told. */
export function mayCarry(files: readonly unknown[]) {
  if (files.length <= MOST_FILES) return true;
  showAlert('Warning', `Attach total of max. ${MOST_FILES} files`);
  return false;
}
