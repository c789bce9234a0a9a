import dayjs from 'dayjs';
import { translationsEn } from './en';
import type { TextKey, TextValues, ValuesFor } from './keys';

interface Level {
  readonly [name: string]: string | Level;
}

const PLACEHOLDER = /\{\{\s*([^{}]*?)\s*\}\}/g;

let dictionary: Level = translationsEn;

/** Chooses the dictionary for the phone's locale; English serves them all. */
export function setI18nConfig() {
  dictionary = translationsEn;
  // Shown in place of a date that is missing or invalid.
  Object.assign(dayjs.Ls.en ?? {}, { invalidDate: '–' });
}

function findText(key: string) {
  let found: string | Level | undefined = dictionary;
  for (const name of key.split('.')) {
    if (typeof found !== 'object' || !Object.hasOwn(found, name)) return undefined;
    found = found[name];
  }
  return typeof found === 'string' ? found : undefined;
}

const fill = (text: string, values: TextValues) =>
  text.replace(PLACEHOLDER, (_, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : '',
  );

/** The text of a key that is only known at run time, such as one that the server names. */
export const translateAny = (key: string, values: TextValues = {}): string =>
  fill(findText(key) ?? values.defaultValue ?? key, values);

export interface TextPart {
  text: string;
  isBold: boolean;
}

/**
 * A text in bold and normal parts; nothing for an unknown key. It is divided before the values are
 * filled in, so that asterisks which users have typed stay.
 */
export const markedText = (key: string, values: TextValues): TextPart[] | undefined =>
  findText(key)
    ?.replace(/^# /, '')
    .split('**')
    .map((part, index) => ({ text: fill(part, values), isBold: index % 2 === 1 }))
    .filter(({ text }) => text !== '');

/** The text of a key, with its placeholders filled in. */
export function translate<Key extends TextKey>(key: Key, ...[values]: ValuesFor<Key>): string {
  return translateAny(key, values);
}
