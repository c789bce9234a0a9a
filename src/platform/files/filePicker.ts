import { getDocumentAsync } from 'expo-document-picker';
import {
  getCameraPermissionsAsync,
  getPendingResultAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { sizeOf } from './fileSlice';
import { withoutHeic } from './heic';
import type { LocalFile } from './localFile';

const UNKNOWN_TYPE = 'application/octet-stream';

const photos: ImagePickerOptions = {
  mediaTypes: ['images'],
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

const squareCrop: ImagePickerOptions = { allowsEditing: true, aspect: [1, 1], shape: 'oval' };

// Each of these resolves with no files when the user picks nothing, and rejects when it cannot open.

/** One new picture; a portrait is cropped by the user. */
export async function takePhoto({ portrait = false } = {}) {
  // Otherwise Android would ask again right after the user has refused the camera.
  if (!(await getCameraPermissionsAsync()).granted) return [];
  return picturesOf(await launchCameraAsync({ ...photos, ...(portrait && squareCrop) }));
}

/** Several pictures of the library, or one that the user crops to a portrait. */
export async function pickPhotos({ portrait = false } = {}) {
  const choice = portrait ? squareCrop : { allowsMultipleSelection: true };
  return picturesOf(await launchImageLibraryAsync({ ...photos, ...choice }));
}

export async function pickDocuments(): Promise<LocalFile[]> {
  const { assets } = await getDocumentAsync({ multiple: true, base64: false });
  const documents = (assets ?? []).map(({ uri, name, mimeType, file }) => ({
    path: uri,
    name,
    mime: mimeType || UNKNOWN_TYPE,
    size: sizeOf(uri, file),
    blob: file,
  }));
  return withoutHeic(documents);
}

/**
 * Pictures that were taken or chosen while Android had closed the app to free memory for the
 * camera. They are returned only once, and their files are deleted when the session ends.
 */
export async function picturesOfLastRun() {
  const result = await getPendingResultAsync().catch(() => null);
  return result && 'assets' in result ? picturesOf(result) : [];
}

function picturesOf({ assets }: ImagePickerResult) {
  const pictures = (assets ?? []).map(({ uri, fileName, mimeType, file }) => ({
    path: uri,
    name: fileName ?? undefined,
    mime: mimeType || UNKNOWN_TYPE,
    size: sizeOf(uri, file),
    blob: file,
  }));
  return withoutHeic(pictures);
}
