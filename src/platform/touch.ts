import type { GestureResponderEvent } from 'react-native';

/** Whether a mouse is what presses. Holding its button down marks a text. */
export const isByMouse = ({ nativeEvent }: GestureResponderEvent) =>
  'type' in nativeEvent && String(nativeEvent.type).startsWith('mouse');
