export { translationsEn } from './en';
export type { TextKey, TextValue, TextValues } from './keys';
export { markedText, setI18nConfig, type TextPart, translate, translateAny } from './translate';
