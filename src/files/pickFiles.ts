import { ApiError } from '@/core/http/apiError';
import { log } from '@/core/log';
import { translate } from '@/core/texts';
import {
  pickDocuments,
  pickPhotos,
  picturesOfLastRun,
  takePhoto,
} from '@/platform/files/filePicker';
import type { LocalFile } from '@/platform/files/localFile';
import { toPortrait } from '@/platform/files/portrait';
import { showAlert } from '@/platform/screen/alert';
import { actionSheet } from '@/ui/sheet/actionSheet';
import { UserPermissions } from './UserPermissions';

const { getCameraPermission, getMediaLibraryPermission } = UserPermissions;

const unreadable = new ApiError('refused', {
  message: 'This picture could not be read. Please choose another one',
});

type Picker = () => Promise<LocalFile[]>;

/** Asks for the source, then lets the user pick. Resolves with no files if nothing is picked. */
export function pickFiles() {
  const camera = withPermission(getCameraPermission, takePhoto);
  const library = withPermission(getMediaLibraryPermission, pickPhotos);
  const documents = withPermission(getMediaLibraryPermission, pickDocuments);
  return pickFrom([camera, library, documents], 'Can upload max. 10 files');
}

/** The same for one picture, cropped to an avatar. */
export async function pickPortrait() {
  const portrait = { portrait: true };
  const camera = withPermission(getCameraPermission, () => takePhoto(portrait));
  const library = withPermission(getMediaLibraryPermission, () => pickPhotos(portrait));
  const [picture] = await pickFrom([camera, library]);
  if (!picture) return undefined;
  return toPortrait(picture).catch((failure: unknown) => {
    log('Portrait', failure);
    throw unreadable;
  });
}

function withPermission(ask: () => Promise<boolean>, pick: Picker): Picker {
  return async () => ((await ask()) ? pick() : []);
}

const wantsLastPictures = () =>
  new Promise<boolean>((resolve) => {
    showAlert('Add what you picked last?', 'The phone closed the app before it was added.', [
      { text: 'No', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Add', onPress: () => resolve(true) },
    ]);
  });

async function pickFrom(pickers: Picker[], message?: string) {
  const last = await picturesOfLastRun();
  if (last.length > 0 && (await wantsLastPictures())) return last;
  const names = [
    translate('FILE_UPLOAD.CAMERA'),
    translate('FILE_UPLOAD.MEDIA_LIBRARY'),
    translate('FILE_UPLOAD.FILES'),
  ];
  const options = [...names.slice(0, pickers.length), translate('FILE_UPLOAD.CANCEL')];
  const chosen = await new Promise<number>((resolve) => {
    actionSheet(options, resolve, undefined, message);
  });
  try {
    return (await pickers[chosen]?.()) ?? [];
  } catch (failure) {
    log('Pick files', failure);
    return [];
  }
}
