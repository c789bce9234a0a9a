import { sameSessionLater } from '@/core/auth/session';
import { showProblem } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { translate } from '@/core/texts';
import type { KeptFile } from '@/platform/files/keptFile';
import { keepFile, openFile } from '@/platform/files/keptFiles';
import { showAlert } from '@/platform/screen/alert';
import { reportFile } from './reportFile';

let isRunning = false;

const open = (file: KeptFile) => openFile(file).catch(() => showProblem('Can not open file'));

/** Saves documents that the server hands out as links, such as receipts and invoices. */
export const FileDownload = {
  /**
   * Saves the document under the name ("/receipt-57.pdf") and offers to open it. Resolves when it is
   * saved or has failed; `setLoading` turns off a busy mark that the caller has turned on before.
   */
  async download(
    fromUrl: string,
    fileName: string,
    setLoading: (isLoading: boolean) => void = () => undefined,
  ) {
    if (isRunning) {
      setLoading(false);
      return showProblem('A download is already in progress');
    }
    isRunning = true;
    const isSameSession = sameSessionLater();
    const file: KeptFile = { folder: 'files', name: fileName.replace(/^\//, '') };
    reportFile('download');
    try {
      await keepFile(file, fromUrl);
    } catch {
      // Signing out ends the download, which is no failure.
      if (isSameSession()) showProblem(translate('FILES_LIST.NOT_DOWNLOADED'));
      return;
    } finally {
      isRunning = false;
      setLoading(false);
    }
    showFlash('File saved', 'success');
    showAlert('Open file?', undefined, [
      { text: 'No', style: 'cancel' },
      { text: 'Yes', onPress: () => void open(file) },
    ]);
  },
};
