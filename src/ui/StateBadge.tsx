import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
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
  state: string;
  /** What it says, unless that is the state itself. */
  title?: string;
}

/** How an application, a file or a payout account stands. */
export function StateBadge({ state, title }: StateBadgeProps) {
  const { dark } = useThemeStyles();
  const fill = Object.hasOwn(FILLS, state) ? FILLS[state]?.[dark ? 1 : 0] : undefined;
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      <AppText size={12} weight={fill ? 'regular' : 'semibold'} tone={fill ? 'white' : 'second'}>
        {title ?? state.charAt(0).toUpperCase() + state.slice(1)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingVertical: 1, paddingHorizontal: 10, borderRadius: 12 },
});
