import { number as cardNumber } from 'card-validator';

const EMAIL =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/;
const NICKNAME = /^[A-Za-z_\- '.()]+$/;
const NAME = /^[A-Za-z ]{0,30}$/;
const FIRST_CARD_NAME = /^[A-Za-z]*\s/;
const PASSWORD = /^[^\s\\]+$/;
const DECIMAL = /^[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?$/i;
const SHORTEST_EXPIRY = 5;

function lengthOf(value: unknown) {
  if (value === null || value === undefined) return 0;
  return typeof value === 'string' || Array.isArray(value) ? value.length : NaN;
}

/** A text counts only when all of it is a number, so that "1,5" is not taken for 1. */
function toNumber(value: unknown) {
  if (value === null) return 0;
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return NaN;
  const text = value.trim();
  return text === '' || DECIMAL.test(text) ? Number(text) : NaN;
}

function leadingNumber(text = '') {
  return /^\+?\d/.test(text) ? parseInt(text, 10) : NaN;
}

const textMatches = (pattern: RegExp) => (value: unknown) =>
  typeof value === 'string' && pattern.test(value);

export const minLengthValidator = (value: unknown, least: number) => lengthOf(value) >= least;

export const maxLengthValidator = (value: unknown, greatest: number) => lengthOf(value) <= greatest;

export const minAmount = (value: unknown, least: unknown) => toNumber(value) >= toNumber(least);

export const maxAmount = (value: unknown, greatest: unknown) =>
  toNumber(value) <= toNumber(greatest);

/** Only a blank text fails. `isRequiredDraft` checks for values that were never set. */
export const requiredValidator = (value: unknown, isOn: unknown) =>
  !isOn || typeof value !== 'string' || value.trim() !== '';

export const requiredDraftValidator = (value: unknown, isOn: unknown) =>
  !isOn || (typeof value === 'object' && value !== null);

export const emailValidator = (value: unknown) => EMAIL.test(String(value).toLowerCase());

export const isNickname = textMatches(NICKNAME);

export const isName = textMatches(NAME);

export const isCardName = textMatches(FIRST_CARD_NAME);

export const isCardNumber = (value: unknown) => cardNumber(value).isValid;

export const isPassword = textMatches(PASSWORD);

/** A card is valid until its month has ended in the phone's time zone. */
export function isExpDate(value: unknown) {
  if (typeof value !== 'string' || value.length < SHORTEST_EXPIRY) return false;
  const now = new Date();
  const [monthText, yearText = ''] = value.split(/[\s/]+/);
  const century = String(now.getFullYear()).slice(0, 2);
  const month = leadingNumber(monthText);
  const year = leadingNumber(/^\d{2}$/.test(yearText) ? century + yearText : yearText);
  return month >= 1 && month <= 12 && new Date(year, month, 1) > now;
}
