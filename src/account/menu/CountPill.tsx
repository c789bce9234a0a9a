import { View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** A number at the end of a menu row, hidden when there is nothing to count. */
export function CountPill({ count }: { count?: number | null }) {
  const { baseStyles } = useThemeStyles();
  if (!count || count < 0) return null;
  return (
    <View style={[baseStyles.badge, baseStyles.badgePurple]}>
      <AppText tone="white">{count}</AppText>
    </View>
  );
}
