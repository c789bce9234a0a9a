import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Lets the user rate the app in its store; rejects where the store does not offer it. */
export async function askForReview() {
  if (!(await isAvailableAsync())) throw new Error('No rating here');
  await requestReview();
}
