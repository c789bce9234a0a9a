import { runInThisContext } from 'node:vm';
import { toFiveMinutes } from '@/core/orders/deadlines';
import { filterBounds } from './pickerBounds';
import { wheelsOf, type WheelSettings } from './wheelsOf';

/** Jest gives each test file a copy of `process.env`, but the time zone follows the real one. */
const { env } = runInThisContext('process') as NodeJS.Process;
const homeZone = env.TZ;
/** Zones, and the hour that their clocks leave out on a day of 2026. */
const zones: [zone: string, month: number, day: number, leftOut: number][] = [
  ['America/New_York', 3, 8, 2],
  ['Europe/Berlin', 3, 29, 2],
  ['Africa/Cairo', 4, 24, 0],
  ['America/Santiago', 9, 6, 0],
  ['Pacific/Auckland', 9, 27, 2],
  ['Pacific/Kiritimati', 1, 1, NaN],
];

const settings = (changes: Partial<WheelSettings> = {}): WheelSettings => ({
  mode: 'datetime',
  minimum: new Date(2026, 0, 1),
  maximum: new Date(2027, 0, 1),
  minuteStep: 5,
  clock24: true,
  ...changes,
});

/** Turns one wheel after another to the rows with these texts. */
function turned(start: Date, turns: [wheel: string, text: string][], rules = settings()) {
  const days = [start < rules.minimum ? start : rules.minimum, rules.maximum] as const;
  return turns.reduce((date, [name, text]) => {
    const wheel = wheelsOf(date, days, rules).find((each) => each.name === name);
    if (!wheel) throw new Error(`No wheel ${name}`);
    const rows = Array.from({ length: wheel.rows }, (_, row) => wheel.text(row));
    expect(rows).toContain(text);
    return wheel.turnedTo(rows.indexOf(text));
  }, start);
}

const shown = (date: Date, rules = settings()) =>
  wheelsOf(date, [rules.minimum, rules.maximum], rules).map(({ row, text }) => text(row));

describe.each(zones)('in %s', (zone, month, day, leftOut) => {
  beforeAll(() => {
    env.TZ = zone;
  });
  afterAll(() => {
    if (homeZone === undefined) delete env.TZ;
    else env.TZ = homeZone;
  });

  test('the day that is shown is the day that is chosen, all year long', () => {
    const rules = settings();
    const [days] = wheelsOf(new Date(2026, 0, 1, 9, 30), [rules.minimum, rules.maximum], rules);
    const chosen = Array.from({ length: 365 }, (_, row) => days?.turnedTo(row));
    expect(chosen).toEqual(chosen.map((_, row) => new Date(2026, 0, 1 + row, 9, 30)));
    expect(chosen.map((date) => date && shown(date)[0])).toEqual(
      chosen.map((_, row) => days?.text(row)),
    );
  });

  test('a time that the clocks leave out becomes the next one of that day', () => {
    const noon = new Date(2026, month - 1, day, 12);
    for (const hour of [0, 1, 2, 3]) {
      const date = turned(noon, [['Hour', `0${hour}`]]);
      expect(date).toEqual(new Date(2026, month - 1, day, hour === leftOut ? hour + 1 : hour));
      expect(date.getDate()).toBe(day);
    }
  });

  test('a filter begins with the first day of 2010', () => {
    const { minimum } = filterBounds(new Date());
    expect(minimum.getFullYear()).toBe(2010);
    expect(+minimum).toBeGreaterThanOrEqual(Date.UTC(2010, 0, 1));
  });
});

test('a month that is too short for the day ends it earlier', () => {
  const rules = settings({ mode: 'date', minimum: new Date(1966, 0), maximum: new Date(2026, 11) });
  const date = turned(new Date(2024, 2, 31, 8), [['Month', 'February']], rules);
  expect(date).toEqual(new Date(2024, 1, 29, 8));
  expect(turned(date, [['Year', '2023']], rules)).toEqual(new Date(2023, 1, 28, 8));
});

test('twelve hours begin with 12 AM', () => {
  const rules = settings({ mode: 'time', clock24: false });
  const midnight = new Date(2026, 4, 5);
  expect(shown(midnight, rules)).toEqual(['12', '00', 'AM']);
  expect(turned(midnight, [['Hour', '9']], rules)).toEqual(new Date(2026, 4, 5, 9));
  const noon = turned(midnight, [['AM or PM', 'PM']], rules);
  expect(noon).toEqual(new Date(2026, 4, 5, 12));
  expect(turned(noon, [['Hour', '11']], rules)).toEqual(new Date(2026, 4, 5, 23));
});

test('a date out of the bounds becomes the nearest that the wheels can show', () => {
  const rules = settings({
    minimum: new Date(2026, 4, 5, 13, 2, 20),
    maximum: new Date(2026, 4, 9, 13, 2, 20),
  });
  const start = new Date(2026, 4, 6, 9);
  const today = wheelsOf(start, [rules.minimum, rules.maximum], rules)[0];
  expect(today?.turnedTo(0)).toEqual(new Date(2026, 4, 5, 13, 5));
  expect(today?.turnedTo(4)).toEqual(new Date(2026, 4, 9, 9));
  const lastMorning = new Date(2026, 4, 9, 9);
  expect(turned(lastMorning, [['Hour', '20']], rules)).toEqual(new Date(2026, 4, 9, 13));
});

test('wheels without a day never change the day', () => {
  const rules = settings({ mode: 'time', minimum: new Date(2026, 4, 6, 1, 5) });
  const lateEvening = new Date(2026, 4, 5, 22);
  expect(turned(lateEvening, [['Hour', '20']], rules)).toEqual(new Date(2026, 4, 5, 20));
});

test.each([
  ['2026-05-05T10:57:31.5Z', '2026-05-05T11:00:00.000Z'],
  ['2026-05-05T10:55:31.5Z', '2026-05-05T10:55:00.000Z'],
  ['2026-05-05T23:58:00.0Z', '2026-05-06T00:00:00.000Z'],
])('%s in steps of five minutes is %s', (date, raised) => {
  expect(toFiveMinutes(new Date(date)).toISOString()).toBe(raised);
});
