/** The parts of a date in the phone's time zone. */
export interface DateFields {
  year: number;
  /** From 0. */
  month: number;
  day: number;
  hour: number;
  minute: number;
}

const DAY_MS = 24 * 60 * 60 * 1000;

export const fieldsOf = (date: Date): DateFields => ({
  year: date.getFullYear(),
  month: date.getMonth(),
  day: date.getDate(),
  hour: date.getHours(),
  minute: date.getMinutes(),
});

export const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** The same date with other fields. In a month that is too short, the last day is taken. */
export function withFields(date: Date, fields: DateFields) {
  const { year, month, day, hour, minute } = fields;
  const lastDay = daysIn(year, month);
  const [second, millisecond] = [date.getSeconds(), date.getMilliseconds()];
  return new Date(year, month, Math.min(day, lastDay), hour, minute, second, millisecond);
}

/** The calendar day as a number. The time alone does not give it: some days have 23 or 25 hours. */
export const dayNumber = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;
