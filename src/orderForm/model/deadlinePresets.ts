import dayjs from 'dayjs';

interface DeadlinePreset {
  title: string;
  description: string;
  value: Date;
}

/** Deadlines to pick with one tap, counted from now. */
export function deadlinePresets(): DeadlinePreset[] {
  const now = dayjs();
  const inDays = (days: number) => {
    const day = now.add(days, 'day');
    return { title: `${days} days`, description: day.format('MM.DD.YYYY'), value: day.toDate() };
  };
  const today = (hours: number, minutes = 0) => ({
    title: `${hours} hours`,
    description: 'Today',
    value: now.add(hours, 'hour').add(minutes, 'minute').toDate(),
  });
  return [
    // The shortest deadline that is accepted, with time to fill in the rest.
    today(3, 5),
    today(6),
    today(12),
    { title: '1 day', description: 'Tomorrow', value: now.add(1, 'day').toDate() },
    inDays(2),
    inDays(5),
  ];
}
