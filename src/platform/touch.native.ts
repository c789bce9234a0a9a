import type { GestureResponderEvent } from 'react-native';

/** A phone has fingers. */
export const isByMouse = (_event: GestureResponderEvent) => false;
