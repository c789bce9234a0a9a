import type { LocalFile } from '@/platform/files/localFile';
import { Auth } from '../auth';
import { Profile } from '../profile';
import { sendToStorage } from './sendToStorage';

/** Rejects unless the picture has arrived. */
export async function uploadAvatar(image: LocalFile) {
  const ticket = await Profile.preUploadAvatar();
  const filename = `avatar${Auth.currentUserValue?.id}.png`;
  await sendToStorage(ticket, { file: image, filename });
}
