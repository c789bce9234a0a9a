import type { ShownMessage } from '@/core/chats/ShownMessage';
import { translate } from '@/core/texts';

/** The text of a message; a hidden one is hidden from its author, too. */
export const shownText = ({ hidden, text }: ShownMessage) =>
  hidden ? translate('CHAT_GENERAL.THIS_MESSAGE_HIDDEN') : text;

export const isWithheld = ({ hidden, removed }: ShownMessage) =>
  hidden === true || removed?.by_admin === true;
