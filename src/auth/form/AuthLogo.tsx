import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { isIOS } from '@/core/isIOS';
import { themeColors } from '@/ui/theme';

const SIZE = 132;
const SIZE_MS = 500;
const RESTING_SCALE = 1.288;

/** The emblem over the sign-in form; it shrinks while the keyboard is open. */
export function AuthLogo() {
  const scale = useSharedValue(RESTING_SCALE);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  useEffect(() => {
    const resize = (size: number) => () => scale.set(withTiming(size, { duration: SIZE_MS }));
    const shown = Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', resize(1));
    const hidden = Keyboard.addListener('keyboardDidHide', resize(RESTING_SCALE));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [scale]);

  return (
    <Animated.View aria-hidden style={style}>
      <Svg width={SIZE} height={SIZE} viewBox="0 0 132 132">
        <G
          fill="none"
          stroke={themeColors.white}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        >
          <Circle cx={66} cy={66} r={56} strokeWidth={2} opacity={0.6} />
          <Path d="M82 50V42a7 7 0 0 0-7-7H46a7 7 0 0 0-7 7V90a7 7 0 0 0 7 7H61" />
          <Path d="M50 50H71M50 62H67M50 74H59" />
          <G transform="translate(68 97) rotate(38)">
            <Path d="M0 0L-5.5-12V-43a5.5 5.5 0 0 1 11 0V-12zM-5.5-12H5.5M-5.5-36H5.5" />
          </G>
        </G>
      </Svg>
    </Animated.View>
  );
}
