import type { GestureResponderEvent } from 'react-native';

/** A phone has fingers. */
export const isByMouse = (_event: GestureResponderEvent) => false;

/** A press is a press. */
export const hasMarkedText = () => false;
