import { StyleSheet } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { formerPressAt } from '@/platform/touch/pressGuard';
import { PressableScale } from '@/ui/button/PressableScale';
import { useFormerPress } from '@/ui/button/useFormerPress';
import { MyCustomHeaderBackImage } from './MyCustomHeaderBackImage';

let wentBackAt = -Infinity;

/** A press has led back: the next one at its place is meant to do so as well. */
export function wentBack() {
  wentBackAt = performance.now();
}

/**
 * The header's back button. Pressed again and again it leads back page by page; a second press on
 * something else that stood in its place leads nowhere.
 */
export function HeaderBack({ onPressBack }: { onPressBack: () => void }) {
  const isForFormer = useFormerPress();
  const press = () => {
    if (isForFormer() && formerPressAt() > wentBackAt) return;
    wentBack();
    onPressBack();
  };
  return (
    <PressableScale
      accessibilityLabel="Go back"
      hitSlop={16}
      handlePress={press}
      style={isIOS ? undefined : styles.apart}
    >
      <MyCustomHeaderBackImage />
    </PressableScale>
  );
}

const styles = StyleSheet.create({ apart: { marginVertical: 3, marginHorizontal: 11 } });
