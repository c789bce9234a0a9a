/** The root view that gestures need. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
