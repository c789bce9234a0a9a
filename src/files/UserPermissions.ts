import { log } from '@/core/log';
import { checkPermission, type Permission, requestPermission } from '@/platform/files/permissions';
import { showAlert } from '@/platform/screen/alert';
import { openSettings } from '@/platform/web/links';

const gotIt = { text: 'Got It' };
const goToSettings = { text: 'Go to settings', onPress: () => void openSettings() };

/**
 * Resolves with whether to go on. That is also true when the user has just refused: the phone then
 * denies access by itself.
 */
async function ask(permission: Permission, place: 'camera' | 'library') {
  try {
    const access = await checkPermission(permission);
    if (access === 'unavailable') {
      showAlert('Warning!', 'This functional is unavailable', [gotIt]);
      return false;
    }
    if (access === 'blocked') {
      const blocked = `You have blocked access to the ${place}.`;
      const advice = 'For full access go to settings and set to full access';
      showAlert('Warning!', `${blocked} ${advice}`, [gotIt, goToSettings]);
      return false;
    }
    if (access === 'denied') await requestPermission(permission);
    return true;
  } catch (failure) {
    log('Ask for a permission', failure);
    return false;
  }
}

export const UserPermissions = {
  getCameraPermission: () => ask('camera', 'camera'),
  getMediaLibraryPermission: () => ask('photos', 'library'),
  getWriteMediaLibraryPermission: () => ask('savePhotos', 'library'),
};
