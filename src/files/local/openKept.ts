import { handleError, showProblem } from '@/core/failures/errorHandler';
import { log } from '@/core/log';
import { AppConfig } from '@/core/settings/config';
import { platformName } from '@/platform/device/device';
import type { KeptFile } from '@/platform/files/keptFile';
import { openFile } from '@/platform/files/keptFiles';
import { showAlert } from '@/platform/screen/alert';
import { canOpenUrl, openUrl } from '@/platform/web/links';

const NO_APP = 'Can not open the file. No app associated with this file type';
const ADVICE =
  'Try to download Google Docs or another app associated with this file type from the Play Market and open the file again';

/** Opens a file that is on the phone, or tells the user that no app can show it. */
export async function openKept(file: KeptFile) {
  try {
    await openFile(file);
  } catch (failure) {
    log('File open err', failure);
    const viewer = AppConfig.googleDocs;
    const canInstall = platformName === 'android' && (await canOpenUrl(viewer).catch(() => false));
    if (!canInstall) return showProblem(NO_APP);
    showAlert(NO_APP, ADVICE, [
      { text: 'Dismiss', style: 'cancel' },
      { text: 'Download Google Doc', onPress: () => void openUrl(viewer).catch(handleError) },
    ]);
  }
}
