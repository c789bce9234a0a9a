import type { GestureResponderEvent } from 'react-native';

/** Phones have no mouse. */
export const isByMouse = (_event: GestureResponderEvent) => false;

/** On a phone no press selects text. */
export const hasSelectedText = () => false;
