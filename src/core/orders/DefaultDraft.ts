import dayjs from 'dayjs';

export const inThreeDays = () =>
  dayjs().add(3, 'day').hour(17).minute(0).millisecond(0).toDate();

/** The values that a new order starts from; computed once for each run of the app. */
export const DefaultDraft = {
  deadline: inThreeDays(),
  language: 1,
  level: 2,
  product: 1,
  quantity: 1,
  space: 1,
  service: 1,
  words_count: 275,
} as const;
