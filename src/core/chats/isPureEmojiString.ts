import emojiRegex from 'emoji-regex';

const EMOJI = emojiRegex();

/** Emoji and nothing else but white space. */
export const isPureEmojiString = (text: string) =>
  text.trim() !== '' && text.replace(EMOJI, '').trim() === '';
