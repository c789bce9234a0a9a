import type { View } from 'react-native';

/** Keeps the focus out of what cannot be seen. */
export function setInert(view: View, isInert: boolean) {
  (view as unknown as HTMLElement).toggleAttribute('inert', isInert);
}
