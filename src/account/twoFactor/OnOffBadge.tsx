import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { themeColors, useThemeStyles } from '@/ui/theme';

/** Whether something is on, as a sign beside its name. */
export function OnOffBadge({ isOn }: { isOn: boolean }) {
  const { baseStyles, colors } = useThemeStyles();
  const Icon = isOn ? Check : X;
  return (
    <View
      role="img"
      aria-label={isOn ? 'On' : 'Off'}
      style={[styles.badge, isOn ? baseStyles.badgeGreen : baseStyles.badgeRed]}
    >
      <Icon size={14} strokeWidth={3} color={colors.pick(themeColors.white, themeColors.black)} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
