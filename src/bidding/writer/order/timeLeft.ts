import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long the writer still has, or how long ago the deadline has passed. */
export function timeLeft(deadline: string | null) {
  if (!deadline) return '';
  const due = dayjs(deadline);
  const phrase = due.fromNow();
  return due.isBefore(dayjs()) ? phrase : `${phrase.replace(/^in /, '')} remaining`;
}
