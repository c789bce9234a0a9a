const HOUR_MS = 3_600_000;
const LEAST_MS = 3 * HOUR_MS;
const MOST_MS = 180 * 24 * HOUR_MS;

/** Why a deadline cannot be moved to this moment; nothing when it can. */
export function deadlineProblem(chosen: Date, present: string | undefined, now = new Date()) {
  if (+chosen < +now + LEAST_MS) return 'Deadline has passed';
  if (present && +chosen < Date.parse(present)) {
    return 'Deadline can not be less then order deadline';
  }
  if (+chosen >= +now + MOST_MS) return 'Deadline can not be greater then 180 days';
  return undefined;
}
