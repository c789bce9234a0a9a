import dayjs from 'dayjs';
import { type DateFields, dayNumber, daysIn, fieldsOf, withFields } from './dateFields';

export interface WheelSettings {
  mode: 'date' | 'time' | 'datetime';
  minimum: Date;
  maximum: Date;
  /** Minutes between two rows. */
  minuteStep: number;
  clock24: boolean;
}

interface Column {
  name: string;
  rows: number;
  /** The row that stands for the date. */
  row: number;
  text: (row: number) => string;
  /** The parts of the date that the row stands for. */
  fields: (row: number) => Partial<DateFields>;
  /** The span of time that each row stands for. */
  unit?: 'year' | 'month' | 'day' | 'hour' | 'minute';
}

export interface DateWheel extends Pick<Column, 'name' | 'rows' | 'row' | 'text'> {
  /** The date after the wheel has been turned to a row; it stays within the bounds. */
  turnedTo: (row: number) => Date;
  /** The row's whole span is out of the bounds. */
  isOutside: (row: number) => boolean;
}

const MINUTE_MS = 60_000;
const HALF_DAY = 12;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * The wheels that show a date, from left to right. There are rows from the day of `first` to the
 * day of `last`.
 */
export function wheelsOf(
  date: Date,
  [first, last]: readonly [Date, Date],
  settings: WheelSettings,
): DateWheel[] {
  const { mode, minimum, maximum, minuteStep } = settings;
  const shown = fieldsOf(date);
  if (mode !== 'date') shown.minute -= shown.minute % minuteStep;

  const columns = {
    date: () => dateColumns(shown, first, last, settings),
    time: () => timeColumns(shown, settings),
    datetime: () => [dayColumn(date, first, last, settings), ...timeColumns(shown, settings)],
  };
  return columns[mode]().map(({ fields, unit, ...column }) => {
    const turned = (row: number) => withFields(date, { ...shown, ...fields(row) });
    return {
      ...column,
      turnedTo: (row) => withinBounds(turned(row), settings),
      isOutside: (row) => {
        if (!unit) return false;
        const span = dayjs(turned(row));
        return +span.endOf(unit) < +minimum || +span.startOf(unit) > +maximum;
      },
    };
  });
}

function dateColumns(shown: DateFields, first: Date, last: Date, { clock24 }: WheelSettings) {
  const firstYear = first.getFullYear();
  const day: Column = {
    name: 'Day',
    unit: 'day',
    rows: daysIn(shown.year, shown.month),
    row: shown.day - 1,
    text: (row) => String(row + 1),
    fields: (row) => ({ day: row + 1 }),
  };
  const month: Column = {
    name: 'Month',
    unit: 'month',
    rows: 12,
    row: shown.month,
    text: (row) => dayjs(new Date(firstYear, row)).format('MMMM'),
    fields: (row) => ({ month: row }),
  };
  const year: Column = {
    name: 'Year',
    unit: 'year',
    rows: last.getFullYear() - firstYear + 1,
    row: shown.year - firstYear,
    text: (row) => String(firstYear + row),
    fields: (row) => ({ year: firstYear + row }),
  };
  return clock24 ? [day, month, year] : [month, day, year];
}

function dayColumn(date: Date, first: Date, last: Date, { clock24 }: WheelSettings): Column {
  const dayAt = (row: number) =>
    new Date(first.getFullYear(), first.getMonth(), first.getDate() + row, HALF_DAY);
  const today = dayNumber(new Date()) - dayNumber(first);
  const format = clock24 ? 'ddd D MMM' : 'ddd, MMM D';
  return {
    name: 'Date',
    unit: 'day',
    rows: dayNumber(last) - dayNumber(first) + 1,
    row: dayNumber(date) - dayNumber(first),
    text: (row) => (row === today ? 'Today' : dayjs(dayAt(row)).format(format)),
    fields: (row) => {
      const { year, month, day } = fieldsOf(dayAt(row));
      return { year, month, day };
    },
  };
}

function timeColumns(shown: DateFields, { minuteStep, clock24 }: WheelSettings): Column[] {
  const half = shown.hour < HALF_DAY ? 0 : 1;
  const minute: Column = {
    name: 'Minute',
    unit: 'minute',
    rows: 60 / minuteStep,
    row: shown.minute / minuteStep,
    text: (row) => twoDigits(row * minuteStep),
    fields: (row) => ({ minute: row * minuteStep }),
  };
  if (clock24) {
    const hour: Column = {
      name: 'Hour',
      unit: 'hour',
      rows: 24,
      row: shown.hour,
      text: twoDigits,
      fields: (row) => ({ hour: row }),
    };
    return [hour, minute];
  }
  return [
    {
      name: 'Hour',
      unit: 'hour',
      rows: HALF_DAY,
      row: shown.hour % HALF_DAY,
      text: (row) => String(row || HALF_DAY),
      fields: (row) => ({ hour: row + half * HALF_DAY }),
    },
    minute,
    {
      name: 'AM or PM',
      rows: 2,
      row: half,
      text: (row) => (row === 0 ? 'AM' : 'PM'),
      fields: (row) => ({ hour: (shown.hour % HALF_DAY) + row * HALF_DAY }),
    },
  ];
}

/** The nearest date that may be chosen and that the wheels can show. */
function withinBounds(date: Date, { mode, minimum, maximum, minuteStep }: WheelSettings) {
  const step = mode === 'date' ? 1 : minuteStep * MINUTE_MS;
  const least = Math.ceil(+minimum / step) * step;
  const greatest = Math.floor(+maximum / step) * step;
  const bounded = new Date(Math.max(least, Math.min(+date, greatest)));
  // Wheels without a day do not change the day.
  return mode === 'time' && dayNumber(bounded) !== dayNumber(date) ? date : bounded;
}
