import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const APPEAR = { '0%': { opacity: 0 }, '30%': { opacity: 1 }, '100%': { opacity: 1 } };
const DOTS = [0, 1, 2];
const TURN_MS = 1500;

export function PreparingBids() {
  const { baseStyles } = useThemeStyles();
  const isStill = useReducedMotion();
  const moving = (dot: number) =>
    isStill
      ? undefined
      : ({
          animationName: APPEAR,
          animationDuration: TURN_MS,
          animationDelay: dot * 300,
          animationIterationCount: 'infinite',
          animationFillMode: 'backwards',
        } as const);
  return (
    <View accessible style={[styles.panel, baseStyles.bgUI7]}>
      <AppText size={12} tone="second">
        Writers are preparing bids
      </AppText>
      {DOTS.map((dot) => (
        <Animated.View key={dot} style={moving(dot)}>
          <AppText size={12} tone="second">
            .
          </AppText>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignSelf: 'center',
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 12,
  },
});
