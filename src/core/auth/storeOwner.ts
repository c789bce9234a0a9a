import { plainStore } from '@/platform/storage/storage';
import { Storage } from '../storage';
import { session } from './session';

const OWNER = 'store_owner';
/** Messages and comments that were not sent, and which explanations were read. */
const KEPT =
  /^((chat|unsent)-|(typed|unsent)Comment)\d+$|Instruction$|^(chat_banner_viewed|show_place_order)$/;
/**
 * What was stored for the phone, whoever signs in. A visitor's order knows by itself for whom it is
 * being placed.
 */
const OF_PHONE =
  /^(first_open|appVersion|device_token|directory|show_reviews|visitors_order|rateUs\w+)$/;

const isOwners = (key: string) => key === OWNER || KEPT.test(key);

/** What stays on the phone when a session ends without its user having signed out. */
export const outlastsSession = (key: string) => isOwners(key) || OF_PHONE.test(key);

export const noteOwner = () => Storage.storeData(OWNER, String(session.user?.id));

/** Drops what another user has left on the phone. */
export async function claimStore(userId: number) {
  const owner = await Storage.getData(OWNER);
  if (owner && owner !== String(userId)) await plainStore.clear((key) => !isOwners(key));
  else if (owner) await Storage.removeData(OWNER);
}
