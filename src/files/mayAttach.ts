import { showAlert } from '@/platform/screen/alert';

export const MOST_FILES = 10;

/** Whether a message or comment may take so many files along; if not, the user is told. */
export function mayAttach(files: readonly unknown[]) {
  if (files.length <= MOST_FILES) return true;
  showAlert('Warning', `Attach total of max. ${MOST_FILES} files`);
  return false;
}
