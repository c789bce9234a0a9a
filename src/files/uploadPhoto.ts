import { Auth } from '@/core/auth';
import { Profile } from '@/core/profile';
import type { LocalFile } from '@/platform/filePicker';
import type { UploadPhoto } from '@/ui/avatar/changePicture';
import { pickPortrait } from './upload/pickFiles';
import { sendToStorage } from './upload/sendToStorage';

/** Lets the signed-in user choose a new picture and uploads it; the avatar takes this as it is. */
export const uploadPhoto: UploadPhoto = async (onChosen) => {
  const picture = await pickPortrait();
  if (!picture) return;
  onChosen(picture);
  await uploadAvatar(picture);
};

/** Rejects unless the picture has arrived. */
export async function uploadAvatar(image: LocalFile) {
  const ticket = await Profile.preUploadAvatar();
  const filename = `avatar${Auth.currentUserValue?.id}.png`;
  await sendToStorage(ticket, { file: image, filename });
}
