/** The root view that gestures need on phones; in a browser a plain one. */
export { View as GestureRoot } from 'react-native';
