import { useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  ActivityIndicator,
  Animated,
  Easing,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Storage } from '@/core/storage';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { useWorkingPress } from '@/ui/button/useWorkingPress';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { startOrder } from './startOrder';

const PULSE = {
  toValue: 1,
  duration: 750,
  easing: Easing.inOut(Easing.ease),
  useNativeDriver: Platform.OS !== 'web',
};

/** Enlarges the button for a moment the first time on this phone, and while `count` is unknown. */
function usePulse(count: number | undefined) {
  const [pulse] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const handleAnimation = async () => {
      const shown = await Storage.getData('show_place_order');
      if (shown === 'true' && typeof count === 'number') return;
      if (!(await AccessibilityInfo.isReduceMotionEnabled())) {
        pulse.setValue(0);
        Animated.timing(pulse, PULSE).start();
      }
      await Storage.storeData('show_place_order', 'true');
    };
    void handleAnimation();
  }, [count, pulse]);

  const scale = pulse.interpolate({ inputRange: [0, 0.8, 1], outputRange: [1, 1.4, 1] });
  return { transform: [{ scale }] };
}

/** The button in the middle of the customer's tab bar. */
export function TabPlaceOrder({ count }: { count?: number }) {
  const { baseStyles, dark } = useThemeStyles();
  const grown = usePulse(count);
  const { working: opening, press } = useWorkingPress(startOrder);
  const label = translate('SIDEBAR.PLACE_ORDER');
  const color = dark ? themeColors.black : themeColors.white;

  return (
    <PressableScale
      onPress={press}
      disabled={opening}
      aria-busy={opening}
      accessibilityLabel={label}
      style={styles.slot}
    >
      <Animated.View style={[styles.button, baseStyles.buttonBlue, grown]}>
        {opening ? (
          <ActivityIndicator color={color} />
        ) : (
          <Svg width={20} height={20} viewBox="0 0 20 20">
            <Path d="M10 3v14M3 10h14" stroke={color} strokeWidth={1.5} strokeLinecap="round" />
          </Svg>
        )}
      </Animated.View>
      <View style={styles.label}>
        <AppText size={10} lines={1} style={styles.text}>
          {label}
        </AppText>
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  // Taller than the bar: the circle rises above it and the label stands in line with the others.
  slot: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { marginTop: 2, marginBottom: -1 },
  // The labels beside it do not grow with the system's text size either.
  text: { fontSize: 10 },
});
