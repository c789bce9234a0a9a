import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { handleError } from '@/core/failures/errorHandler';
import { uploadAvatar } from '@/core/files/uploadAvatar';
import { appEvents } from '@/core/live/appEvents';
import { Profile } from '@/core/profile';
import { makeChange } from '@/core/saving/makeChange';
import { oneByOne } from '@/core/saving/oneByOne';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { LocalFile } from '@/platform/files/localFile';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { forgetAvatar } from './avatarPicture';

/** A picture as it lies on the phone. */
export type PickedPhoto = Pick<LocalFile, 'path' | 'mime'>;

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The signed-in user's new picture, or nothing when it was deleted. */
    'profile:avatar': [photo?: PickedPhoto];
  }
}

export interface OwnPicture {
  source: string;
  uri: string | null;
  show: (uri: string | null) => void;
  /** Lets the user take or pick a new one; nothing when they choose none. */
  pickPhoto?: () => Promise<LocalFile | undefined>;
}

/** Offers to change or delete the user's picture; without a picture it goes straight to a new one. */
export function changePicture(picture: OwnPicture) {
  if (!picture.uri) {
    void upload(picture);
    return;
  }
  chooseAction([
    { text: translate('PROFILE_VIEW.CHANGE_PHOTO'), choose: () => upload(picture) },
    {
      text: translate('PROFILE_VIEW.DELETE_PHOTO'),
      choose: () => remove(picture),
      destructive: true,
    },
  ]);
}

const inTurn = oneByOne();

/** Changes are sent one by one, and the latest shows at once. `stored` is what the server has. */
const changes = { begun: 0, ended: 0, stored: undefined as PickedPhoto | undefined };

async function change(
  { source, uri, show }: OwnPicture,
  photo: PickedPhoto | undefined,
  save: () => Promise<unknown>,
) {
  const display = (picture?: PickedPhoto) => {
    appEvents.emit('profile:avatar', picture);
    show(picture?.path ?? null);
  };
  if (changes.begun === changes.ended) changes.stored = uri ? { path: uri, mime: '' } : undefined;
  const turn = (changes.begun += 1);
  const isSameSession = sameSessionLater();
  display(photo);
  try {
    await inTurn(save);
    changes.stored = photo;
    forgetOwn(source);
  } catch (failure) {
    // A newer choice has taken its place, or the user has signed out.
    if (turn !== changes.begun || !isSameSession()) return;
    display(changes.stored);
    handleError(failure);
  } finally {
    changes.ended += 1;
  }
}

async function upload(picture: OwnPicture) {
  const photo = await picture.pickPhoto?.().catch(handleError);
  if (!photo) return;
  await change(picture, photo, async () => {
    const { avatar: before } = await Profile.getOwnProfile();
    await makeChange({
      send: () => uploadAvatar(photo),
      read: Profile.getOwnProfile,
      isDone: ({ avatar }) => avatar !== null && avatar !== before,
      needsNoReread: true,
    });
    sendEvent('avatar_upload');
  });
}

async function remove(picture: OwnPicture) {
  sendEvent('avatar_delete');
  await change(picture, undefined, () =>
    makeChange({
      send: Profile.deleteAvatar,
      read: Profile.getOwnProfile,
      isDone: ({ avatar }) => !avatar,
    }),
  );
}

/** The server may give a new picture the former one's name, or the one that all uploads get. */
function forgetOwn(source: string) {
  forgetAvatar(source);
  forgetAvatar(`avatar${Auth.currentUserValue?.id}.png`);
}
