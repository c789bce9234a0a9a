import { plainStore } from '@/platform/storage/storage';
import { Storage } from '../storage';
import { session } from './session';

const OWNER = 'store_owner';
/** What was written in chats and not sent, and which explanations were read. */
const KEPT = /^(chat|unsent)-\d+$|Instruction$|^chat_banner_viewed$/;

/** What stays on the phone for its user when a session ends that he has not left himself. */
export const isForOwner = (key: string) => key === OWNER || KEPT.test(key);

export const noteOwner = () => Storage.storeData(OWNER, String(session.user?.id));

/** Nobody else finds it there. */
export async function claimStore(userId: number) {
  const owner = await Storage.getData(OWNER);
  if (owner && owner !== String(userId)) await plainStore.clear((key) => !isForOwner(key));
  else if (owner) await Storage.removeData(OWNER);
}
