import { StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CrmChat } from '@/core/records/chat';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';
import { emojis, emojisValue } from '@/writers/profile/emojis';
import { SmileChatIcon } from './SmileChatIcon';

const PULSES = 3;
const PULSE_EVERY_MS = 1500;

/** It grows, springs back and then rests until the next time. */
const PULSING = {
  animationName: {
    '0%': { transform: [{ scale: 1 }] },
    '15%': { transform: [{ scale: 1.2 }] },
    '35%': { transform: [{ scale: 0.97 }] },
    '45%, 100%': { transform: [{ scale: 1 }] },
  },
  animationDuration: PULSE_EVERY_MS,
  animationIterationCount: PULSES,
} as const;

interface ChatFeedbackIconProps {
  crmChat?: CrmChat | null;
  showChatFeedback: () => void;
}

/** Leads to the rating of a chat, and shows the present one. */
export function ChatFeedbackIcon({ crmChat, showChatFeedback }: ChatFeedbackIconProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { rate, can_update_rate } = crmChat?.user_rate_info ?? {};
  const mark = emojis.find(({ value }) => value === rate);
  const name = mark ? `Chat rating: ${mark.name}` : 'Rate the chat';
  return (
    <PressableScale
      accessibilityLabel={name}
      hitSlop={10}
      handlePress={showChatFeedback}
      style={[styles.button, Boolean(rate) && baseStyles.bgUI9]}
    >
      {rate ? (
        <Text aria-hidden allowFontScaling={false} style={[styles.face, { color: colors.ui1 }]}>
          {mark?.emoji ?? emojisValue(undefined)}
        </Text>
      ) : (
        <Animated.View style={can_update_rate && PULSING}>
          <SmileChatIcon />
        </Animated.View>
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 24,
    height: 24,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  face: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
});
