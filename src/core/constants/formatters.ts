import dayjs from 'dayjs';
import { translate } from '../texts';

const ID_LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const MINUTE_MS = 60_000;
const MINUTES_OF_HOUR = 60;

type DateValue = string | number | Date;

/** A random text of letters and digits, for ids. It is no secret: others could guess it. */
export function makeid(length: number) {
  let id = '';
  while (id.length < length) id += ID_LETTERS[Math.floor(Math.random() * ID_LETTERS.length)];
  return id;
}

/** The value of a query parameter, or "" when the address has none of that name. */
export function getUrlParameter(url: string, name: string) {
  const places = [url.indexOf(`?${name}=`), url.indexOf(`&${name}=`)].filter((at) => at >= 0);
  if (places.length === 0) return '';
  const [raw = ''] = url.slice(Math.min(...places) + name.length + 2).split(/[&#]/, 1);
  const value = raw.replaceAll('+', ' ');
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/** 1234 as "1.2k"; up to 999 the number itself. */
export function kFormatter(number: number) {
  if (Math.abs(number) <= 999) return number;
  return `${Math.sign(number) * Number((Math.abs(number) / 1000).toFixed(1))}k`;
}

/** How long ago somebody was seen, in words; none for a date more than a day ahead. */
export function calculateStatusLastSeen(date: DateValue | null | undefined) {
  const days = dayjs().diff(dayjs(date ?? null), 'day');
  if (!(days >= 0)) return undefined;
  if (days <= 1) return translate('WRITERS.RECENTLY');
  if (days <= 7) return translate('WRITERS.THIS_WEEK');
  if (days <= 31) return translate('WRITERS.THIS_MONTH');
  return translate('WRITERS.LONG_TIME_AGO');
}

const count = (number: number, unit: string) => `${number} ${unit}${number === 1 ? '' : 's'}`;

/** The time left until a date, such as "2 hours 5 minutes"; "" once it has passed. */
export function hoursAndMinutesFromNow(date: DateValue) {
  const left = dayjs(date).diff();
  if (!(left >= 0)) return '';
  const hours = Math.floor(left / MINUTE_MS / MINUTES_OF_HOUR);
  const minutes = Math.floor(left / MINUTE_MS) % MINUTES_OF_HOUR;
  return (hours > 0 ? `${count(hours, 'hour')} ` : '') + count(Math.max(minutes, 1), 'minute');
}
