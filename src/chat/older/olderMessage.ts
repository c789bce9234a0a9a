import type { ShownMessage } from '@/core/chats/ShownMessage';
import { translate } from '@/core/texts';

/** What this screen says of a message: moderators keep a hidden one from everybody. */
export const saidBy = ({ hidden, text }: ShownMessage) =>
  hidden ? translate('CHAT_GENERAL.THIS_MESSAGE_HIDDEN') : text;

export const isWithheld = ({ hidden, removed }: ShownMessage) =>
  hidden === true || removed?.by_admin === true;
