import { plainStore } from '@/platform/storage/storage';
import { isOfPhone, Storage } from '../storage';
import { session } from './session';

const OWNER = 'store_owner';
/**
 * Messages and comments that were not sent, which explanations were read, and the order options with
 * the user's recent subjects.
 */
const KEPT =
  /^((chat|unsent)-|(typed|unsent)Comment)\d+$|Instruction$|^(chat_banner_viewed|show_place_order|directory)$/;

const isOwners = (key: string) => key === OWNER || KEPT.test(key);

/** What stays on the phone when a session ends without its user having signed out. */
export const outlastsSession = (key: string) => isOwners(key) || isOfPhone(key);

export const noteOwner = () => Storage.storeData(OWNER, String(session.user?.id));

/** Drops what another user has left on the phone. */
export async function claimStore(userId: number) {
  const owner = await Storage.getData(OWNER);
  if (owner && owner !== String(userId)) await plainStore.clear((key) => !isOwners(key));
  else if (owner) await Storage.removeData(OWNER);
}
