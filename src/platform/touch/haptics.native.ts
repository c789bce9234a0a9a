import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  selectionAsync,
} from 'expo-haptics';
import { Platform, Vibration } from 'react-native';

/**
 * One short vibration in two halves. Android counts up to three steps as touch feedback, which many
 * users have turned off; this one has four.
 */
const buzz = (ms: number) => async () => Vibration.vibrate([0, ms / 2, 0, ms / 2]);

const taps =
  Platform.OS === 'android'
    ? { light: buzz(20), medium: buzz(30), heavy: buzz(50), selection: buzz(20) }
    : {
        light: () => impactAsync(ImpactFeedbackStyle.Light),
        medium: () => impactAsync(ImpactFeedbackStyle.Medium),
        heavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
        selection: selectionAsync,
      };

const patterns = {
  ...taps,
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
};

export type HapticKind = keyof typeof patterns;

export function playHaptic(kind: HapticKind) {
  // A phone without a vibration motor is no error.
  patterns[kind]().catch(() => {});
}
