import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface CountBadgeProps {
  children: string | number;
  /** A grey badge, for a value that filters nothing. */
  neutral?: boolean;
}

/** A purple pill with a number or a short text. */
export function CountBadge({ children, neutral = false }: CountBadgeProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.badge, neutral ? baseStyles.badgeUI6 : baseStyles.badgePurple]}>
      <AppText size={12} tone={neutral ? 'main' : 'white'} lines={1}>
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    minHeight: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
