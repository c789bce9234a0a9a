import type { ScrollView } from 'react-native';

/** A phone has fingers. */
export function dragByMouse(_view: ScrollView) {
  return () => {};
}
