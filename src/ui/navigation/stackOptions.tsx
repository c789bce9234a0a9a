import { HeaderBackButton } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import type {
  NativeStackHeaderBackProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { MyCustomHeaderBackImage } from './MyCustomHeaderBackImage';

function BackButton({ canGoBack }: NativeStackHeaderBackProps) {
  const navigation = useNavigation();
  if (!canGoBack) return null;
  return (
    <HeaderBackButton
      displayMode="minimal"
      backImage={() => <MyCustomHeaderBackImage />}
      onPress={navigation.goBack}
    />
  );
}

/** What all routes of every stack start from. `headerLeft: () => null` takes the back button away. */
export const stackOptions: NativeStackNavigationOptions = {
  gestureEnabled: true,
  headerLeft: (props) => <BackButton {...props} />,
};
