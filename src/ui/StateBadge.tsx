import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { capitalized } from '@/ui/text/capitalized';
import { toneOn } from '@/ui/text/toneOn';
import { themeColors, useThemeStyles } from '@/ui/theme';

const COMPLETE = [themeColors.btnCompleteLight, themeColors.btnCompleteDark] as const;

/** The fill of each state, in the light and in the dark theme. */
const FILLS: Record<string, readonly [light: string, dark: string]> = {
  incomplete: [themeColors.purpleLight, themeColors.purpleDark],
  updated: [themeColors.btnWarninPressedLight, themeColors.btnWarninPressedDark],
  interview: [themeColors.lightButtonPressed, themeColors.darkButtonPressed],
  approved: COMPLETE,
  accepted: COMPLETE,
  declined: [themeColors.btnCancelLight, themeColors.btnCancelDark],
};

interface StateBadgeProps {
  state: string | null;
  /** The badge's text; the state itself unless given. */
  title?: string;
  /** Replaces the color of the state. */
  fill?: string;
}

/** How an application, an account, a contact or a payment stands. */
export function StateBadge({ state, title, fill: own }: StateBadgeProps) {
  const { dark, colors } = useThemeStyles();
  const text = title ?? capitalized(state);
  if (!text) return null;
  const known = state && Object.hasOwn(FILLS, state) ? FILLS[state]?.[dark ? 1 : 0] : undefined;
  const fill = own ?? known;
  const tone = own ? toneOn(own) : known ? colors.pick('white', toneOn(known)) : 'second';
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      <AppText size={12} weight={fill ? 'regular' : 'semibold'} tone={tone}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingVertical: 1, paddingHorizontal: 10, borderRadius: 12 },
});
