import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { Profile } from '@/core/profile';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { offer } from '@/ui/sheet/offer';
import { forgetAvatar } from './avatarPicture';

export interface PickedPhoto {
  /** The photo's address on the phone. */
  path: string;
  mime: string;
}

/**
 * Lets the user take or pick a photo, hands it to `onChosen` at once, and uploads it. Settles when
 * the upload has ended, or when no photo was chosen.
 */
export type UploadPhoto = (onChosen: (photo: PickedPhoto) => void) => Promise<unknown>;

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The signed-in user's new picture, or nothing when it was deleted. */
    'profile:avatar': [photo?: PickedPhoto];
  }
}

interface OwnPicture {
  source: string;
  uri: string | null;
  show: (uri: string | null) => void;
  uploadPhoto?: UploadPhoto;
}

/** Offers to change or delete the user's picture; without a picture it goes straight to a new one. */
export function changePicture(picture: OwnPicture) {
  if (!picture.uri) {
    void upload(picture);
    return;
  }
  offer([
    { text: translate('PROFILE_VIEW.CHANGE_PHOTO'), choose: () => upload(picture) },
    {
      text: translate('PROFILE_VIEW.DELETE_PHOTO'),
      choose: () => remove(picture),
      destructive: true,
    },
  ]);
}

async function upload({ source, uri, show, uploadPhoto }: OwnPicture) {
  let chosen = false;
  const tell = (photo?: PickedPhoto) => {
    appEvents.emit('profile:avatar', photo);
    show(photo?.path ?? null);
  };
  try {
    await uploadPhoto?.((photo) => {
      chosen = true;
      tell(photo);
    });
    if (!chosen) return;
    forgetOwn(source);
    sendEvent('avatar_upload');
  } catch (failure) {
    if (chosen) tell(uri ? { path: uri, mime: '' } : undefined);
    handleError(failure);
  }
}

async function remove({ source, uri, show }: OwnPicture) {
  show(null);
  appEvents.emit('profile:avatar');
  forgetOwn(source);
  sendEvent('avatar_delete');
  try {
    await makeChange({
      about: 'the own picture',
      send: Profile.deleteAvatar,
      read: () => Profile.getUserBlock(),
      isDone: ({ avatar }) => !avatar,
    });
  } catch (failure) {
    appEvents.emit('profile:avatar', uri ? { path: uri, mime: '' } : undefined);
    show(uri);
    handleError(failure);
  }
}

/** A new picture may come back under the former one's name, or under the name of every upload. */
function forgetOwn(source: string) {
  forgetAvatar(source);
  forgetAvatar(`avatar${Auth.currentUserValue?.id}.png`);
}
