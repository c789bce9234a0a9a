export { translationsEn } from './en';
export type { TextKey, TextValue, TextValues } from './keys';
export { setI18nConfig, translate, translateAny } from './translate';
