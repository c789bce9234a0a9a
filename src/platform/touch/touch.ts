import type { GestureResponderEvent } from 'react-native';

/** Whether it is a mouse that presses. Holding its button down selects text. */
export const isByMouse = ({ nativeEvent }: GestureResponderEvent) =>
  'type' in nativeEvent && String(nativeEvent.type).startsWith('mouse');

/** Whether the press has only selected text: browsers report it as a click as well. */
export const hasSelectedText = () =>
  typeof getSelection === 'function' && getSelection()?.isCollapsed === false;
