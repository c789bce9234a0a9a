/** What holds everything that is dragged. A browser needs nothing for it. */
export { View as GestureRoot } from 'react-native';
