import { HeaderBackButton } from '@react-navigation/elements';
import { MyCustomHeaderBackImage } from './MyCustomHeaderBackImage';

/** The header's back button. */
export function HeaderBack({ onPress }: { onPress: () => void }) {
  return (
    <HeaderBackButton
      displayMode="minimal"
      backImage={() => <MyCustomHeaderBackImage />}
      onPress={onPress}
    />
  );
}
