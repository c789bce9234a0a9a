/** Lets the user rate the app in its store. A browser knows no such store. */
export async function askForReview() {}
