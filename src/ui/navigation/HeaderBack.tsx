import { StyleSheet } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { PressableScale } from '@/ui/button/PressableScale';
import { BackArrow } from './BackArrow';

export function HeaderBack({ onPressBack }: { onPressBack: () => void }) {
  return (
    <PressableScale
      accessibilityLabel="Go back"
      hitSlop={16}
      handlePress={() => onPressBack()}
      style={isIOS ? undefined : styles.apart}
    >
      <BackArrow />
    </PressableScale>
  );
}

const styles = StyleSheet.create({ apart: { marginVertical: 3, marginHorizontal: 11 } });
