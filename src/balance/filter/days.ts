import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { FilterValue } from '@/ui/filters/filterGroups';
import type { TransactionFilter } from './transactionFilter';

dayjs.extend(customParseFormat);

/** As the server writes a day. */
const DAY = 'DD-MM-YYYY';

export type Days = Pick<TransactionFilter, 'date_from' | 'date_to'>;
export const ENDS = ['date_from', 'date_to'] as const;

/** The days as values of a filter, one for each that is set. */
export const dayValues = (days: Days): FilterValue[] =>
  ENDS.flatMap((end) => (days[end] ? [`${end} ${days[end]}`] : []));

export const daysOf = (values: FilterValue[]): Days =>
  Object.fromEntries(values.map((value) => String(value).split(' ')));

/** A day of the calendar, the same in every time zone. */
export const dayFrom = (text: string) => dayjs(text, DAY);
export const dayText = (date: Date) => dayjs(date).format(DAY);

export const isBackwards = ({ date_from, date_to }: Days) =>
  date_from !== undefined && date_to !== undefined && dayFrom(date_from).isAfter(dayFrom(date_to));
