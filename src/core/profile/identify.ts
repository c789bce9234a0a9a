import { logged } from '../log';
import type { UserBlock } from '../records/account';
import { AppConfig } from '../settings/config';
import { gb } from '../settings/featureFlags';
import { tellMessengerUser } from './tellMessenger';

/** Tells the support messenger and the feature flags who the user is. */
export function identifyBlock(block: UserBlock) {
  if (AppConfig.mode === 'prod') {
    tellMessengerUser({
      id: String(block.id),
      email: block.email,
      hash: block.user_hash ?? '',
    }).catch(logged('Tell the messenger of the user'));
  }
  const { country, is_experience_bidding } = block;
  void gb.setAttributes({ ...gb.getAttributes(), country, is_experience_bidding });
}
