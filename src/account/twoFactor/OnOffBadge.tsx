import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { themeColors, useThemeStyles } from '@/ui/theme';

/** Whether something is on, as a sign beside its name. */
export function OnOffBadge({ isOn }: { isOn: boolean }) {
  const { baseStyles, colors } = useThemeStyles();
  const Icon = isOn ? CircleCheck : CircleX;
  return (
    <View
      role="img"
      aria-label={isOn ? 'On' : 'Off'}
      style={[styles.badge, isOn ? baseStyles.badgeGreen : baseStyles.badgeRed]}
    >
      <Icon size={18} color={colors.pick(themeColors.white, themeColors.black)} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
