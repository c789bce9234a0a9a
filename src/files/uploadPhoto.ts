import { uploadAvatar } from '@/core/files/uploadAvatar';
import type { UploadPhoto } from '@/ui/avatar/changePicture';
import { pickPortrait } from './pickFiles';

/** Lets the signed-in user choose a new picture and uploads it; the avatar takes this as it is. */
export const uploadPhoto: UploadPhoto = async (onChosen) => {
  const picture = await pickPortrait();
  if (!picture) return;
  onChosen(picture);
  await uploadAvatar(picture);
};
