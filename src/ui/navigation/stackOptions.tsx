import { useNavigation } from '@react-navigation/native';
import type {
  NativeStackHeaderBackProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { HeaderBack } from './HeaderBack';

function BackButton({ canGoBack }: NativeStackHeaderBackProps) {
  const navigation = useNavigation();
  return canGoBack ? <HeaderBack onPressBack={navigation.goBack} /> : null;
}

/** What all routes of every stack start from. `headerLeft: () => null` takes the back button away. */
export const stackOptions: NativeStackNavigationOptions = {
  gestureEnabled: true,
  // From iOS 26 on, a swipe anywhere on the page would go back, even one that answers a message or
  // moves a slider. The swipe from the edge still does.
  fullScreenGestureEnabled: false,
  headerLeft: (props) => <BackButton {...props} />,
};
