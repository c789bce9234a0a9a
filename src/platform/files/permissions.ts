import { isDevice } from 'expo-device';
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { platformName } from '../device/device';

export type Permission = 'camera' | 'photos' | 'savePhotos';

/** "denied" can be asked for again, "blocked" only be changed in the phone's settings. */
export type Access = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

const calls = {
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  photos: {
    check: () => getMediaLibraryPermissionsAsync(),
    request: () => requestMediaLibraryPermissionsAsync(),
  },
  savePhotos: {
    check: () => getMediaLibraryPermissionsAsync(true),
    request: () => requestMediaLibraryPermissionsAsync(true),
  },
};

/** What the user has allowed so far. */
export async function checkPermission(permission: Permission) {
  // A simulated iPhone has no camera.
  if (permission === 'camera' && platformName === 'ios' && !isDevice) return 'unavailable';
  return accessOf(await calls[permission].check());
}

/** Has the system ask the user. */
export const requestPermission = async (permission: Permission) =>
  accessOf(await calls[permission].request());

function accessOf(response: MediaLibraryPermissionResponse): Access {
  if (response.accessPrivileges === 'limited') return 'limited';
  if (response.granted) return 'granted';
  return response.canAskAgain ? 'denied' : 'blocked';
}
