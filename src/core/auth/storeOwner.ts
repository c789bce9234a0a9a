import { plainStore } from '@/platform/storage';
import { Storage } from '../storage';
import { session } from './session';

const OWNER = 'typed_by';
const TYPED = /^(chat|unsent)-\d+$/;

/** What the user has written in chats and the server does not have yet. */
export const isTyped = (key: string) => key === OWNER || TYPED.test(key);

/** Notes whose texts stay on the phone when a session ends that its user has not left himself. */
export const signTypedTexts = () => Storage.storeData(OWNER, String(session.user?.id));

/** Nobody but their writer finds them again. */
export async function claimTypedTexts(userId: number) {
  const owner = await Storage.getData(OWNER);
  if (owner && owner !== String(userId)) await plainStore.clear((key) => !isTyped(key));
  else if (owner) await Storage.removeData(OWNER);
}
