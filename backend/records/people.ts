/** The three main users for tests and development. Their seeded records refer to each other. */
export const CUSTOMER_ID = 1002;
export const WRITER_ID = 2001;
export const APPLICANT_ID = 3002;
/** Looks through applications; has no account of her own. */
export const MANAGER_ID = 501;

/** Other customers, whose orders fill the writers' lists. */
export const OTHER_CUSTOMERS: [id: number, nickname: string, country: string][] = [
  [1101, 'liam_p', 'US'],
  [1102, 'Sofia Marchetti', 'GB'],
  [1103, 'j.okafor', 'US'],
  [1104, 'Hannah W.', 'AU'],
  [1105, 'yusuf_a', 'AE'],
  [1106, 'Grace', 'CA'],
  [1107, 'tomasz.k', 'DE'],
  [1108, 'Priya N.', 'US'],
];
