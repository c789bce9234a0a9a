import { setStringAsync } from 'expo-clipboard';

/** Rejects when the text could not be copied. */
export async function copyText(text: string) {
  if (!(await setStringAsync(text))) throw new Error('The clipboard took no text');
}
