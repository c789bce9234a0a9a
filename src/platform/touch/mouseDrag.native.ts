import type { ScrollView, View } from 'react-native';

/** Phones have no mouse. */
export function dragByMouse(_view: ScrollView) {
  return () => {};
}

/** A finger that drags a row does not press it. */
export function dropDraggedClicks(_view: View) {
  return () => {};
}
