const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** A new deadline leaves the writer at least three hours, and five minutes to send the form. */
const SOONEST_MS = 3 * HOUR_MS + 5 * MINUTE_MS;
const LATEST_MS = 180 * DAY_MS;
const FILTER_YEAR = 2010;

const toSecond = (time: number) => new Date(Math.floor(time / 1000) * 1000);

/** The time in which a deadline may lie. */
export function deadlineBounds(now: Date, minDate?: Date, maxDate?: Date) {
  return {
    minimum: minDate ?? toSecond(+now + SOONEST_MS),
    maximum: maxDate ?? toSecond(+now + LATEST_MS),
  };
}

/** The time that lists are filtered by. West of Greenwich 2010 begins later than at midnight UTC. */
export function filterBounds(now: Date) {
  const start = Math.max(Date.UTC(FILTER_YEAR, 0), +new Date(FILTER_YEAR, 0));
  return { minimum: new Date(start), maximum: now };
}

/** The minutes raised to a multiple of five, without seconds. */
export function toFiveMinutes(date: Date) {
  const minutes = Math.floor(+date / MINUTE_MS);
  return new Date(Math.ceil(minutes / 5) * 5 * MINUTE_MS);
}
