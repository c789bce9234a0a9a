/** What the list library takes from react-native: metro.config.js hands it this in a browser. */
export {
  Animated,
  I18nManager,
  PixelRatio,
  Platform,
  RefreshControl,
  ScrollView,
  View,
} from 'react-native';
