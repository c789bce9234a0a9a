/** The three who can be signed in as; their seeded records name each other. */
export const CUSTOMER_ID = 1002;
export const WRITER_ID = 2001;
export const APPLICANT_ID = 3002;
