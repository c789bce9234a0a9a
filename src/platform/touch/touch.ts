import type { GestureResponderEvent } from 'react-native';

/** Whether a mouse is what presses. Holding its button down marks a text. */
export const isByMouse = ({ nativeEvent }: GestureResponderEvent) =>
  'type' in nativeEvent && String(nativeEvent.type).startsWith('mouse');

/** The mouse has just marked a text, which also counts as a press of what holds it. */
export const hasMarkedText = () =>
  typeof getSelection === 'function' && getSelection()?.isCollapsed === false;
