import { useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import type { Flash } from '@/core/failures/flash';
import { isIOS } from '@/core/isIOS';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '../theme';
import { flashLook } from './flashLook';

const SHORTEST_STAY_MS = 4000;
const MS_PER_LETTER = 70;

// Not on iOS: there, the layer of a message with layout animations stays when the message has gone,
// and takes the touches at the top of the screen.
const MOTION = isIOS ? {} : { entering: FadeInUp, exiting: FadeOutUp, layout: LinearTransition };
const FADE_IN =
  isIOS && ({ animationName: { from: { opacity: 0 } }, animationDuration: 300 } as const);

interface FlashMessageProps {
  flash: Flash;
  /** When it was last shown. */
  since: number;
  onEnd: () => void;
}

/** One message. It goes by itself once it could be read, or when it is pressed. */
export function FlashMessage({ flash, since, onEnd }: FlashMessageProps) {
  const { dark } = useThemeStyles();
  const { Icon, text, background } = flashLook(flash.kind, dark);
  const stay = flash.duration ?? Math.max(SHORTEST_STAY_MS, flash.text.length * MS_PER_LETTER);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const timer = setTimeout(end, stay);
    return () => clearTimeout(timer);
  }, [stay, since]);

  // Elsewhere the live region is read out by itself.
  useEffect(() => {
    if (isIOS) AccessibilityInfo.announceForAccessibility(flash.text);
  }, [flash.text]);

  return (
    <Animated.View {...MOTION} style={[styles.place, FADE_IN]}>
      <Pressable
        accessibilityRole="alert"
        accessibilityLiveRegion="assertive"
        accessibilityHint="Double tap to dismiss"
        onPress={onEnd}
        style={[styles.box, { backgroundColor: background }]}
      >
        <Icon size={20} strokeWidth={1.5} color={text} />
        <AppText style={[styles.text, { color: text }]}>{flash.text}</AppText>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 480 },
  box: {
    flexDirection: 'row',
    gap: 4,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 12,
    boxShadow: '0 6px 20px rgba(10, 16, 30, 0.18)',
  },
  text: { flex: 1, minWidth: 0 },
});
