import { StyleSheet } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { PressableScale } from '@/ui/button/PressableScale';
import { MyCustomHeaderBackImage } from './MyCustomHeaderBackImage';

/** The header's back button. */
export function HeaderBack({ onPress }: { onPress: () => void }) {
  return (
    <PressableScale
      accessibilityLabel="Go back"
      hitSlop={16}
      handlePress={onPress}
      style={isIOS ? undefined : styles.apart}
    >
      <MyCustomHeaderBackImage />
    </PressableScale>
  );
}

const styles = StyleSheet.create({ apart: { marginVertical: 3, marginHorizontal: 11 } });
