import { log } from '@/core/log';
import {
  type Access,
  checkPermission,
  type Permission,
  requestPermission,
} from '@/platform/files/permissions';
import { showAlert } from '@/platform/screen/alert';
import { openSettings } from '@/platform/web/links';

/** Resolves with nothing when the user cannot be asked; any answer of the user lets them go on. */
type Answer = true | Access | undefined;

const gotIt = { text: 'Got It' };
const goToSettings = { text: 'Go to settings', onPress: () => void openSettings() };

async function ask(permission: Permission, place: 'camera' | 'library'): Promise<Answer> {
  try {
    const access = await checkPermission(permission);
    if (access === 'granted') return true;
    if (access === 'limited') return access;
    if (access === 'denied') return await requestPermission(permission);
    if (access === 'unavailable') {
      showAlert('Warning!', 'This functional is unavailable', [gotIt]);
    } else {
      const blocked = `You have blocked access to the ${place}.`;
      const advice = 'For full access go to settings and set to full access';
      showAlert('Warning!', `${blocked} ${advice}`, [gotIt, goToSettings]);
    }
  } catch (failure) {
    log('Ask for a permission', failure);
  }
  return undefined;
}

export const UserPermissions = {
  getCameraPermission: () => ask('camera', 'camera'),
  getMediaLibraryPermission: () => ask('photos', 'library'),
  getWriteMediaLibraryPermission: () => ask('savePhotos', 'library'),
};
