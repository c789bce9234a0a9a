/** What holds everything that is dragged. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
