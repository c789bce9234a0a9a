import { StyleSheet, Text, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

interface CountBadgeProps {
  children: string | number;
  /** A grey badge, for a value that filters nothing. */
  neutral?: boolean;
}

/** A purple pill with a number or a short text. */
export function CountBadge({ children, neutral = false }: CountBadgeProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[styles.badge, neutral ? baseStyles.badgeUI6 : baseStyles.badgePurple]}>
      <Text
        numberOfLines={1}
        style={[txtStyles.fs12Regular, neutral ? txtStyles.txtUI1 : txtStyles.txtUIWhite]}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
