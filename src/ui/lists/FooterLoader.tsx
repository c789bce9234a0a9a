import { ActivityIndicator, View } from 'react-native';
import { themeColors, useThemeStyles } from '@/ui/theme';

/** The foot of a paged list while it loads its next page. */
export function FooterLoader() {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[baseStyles.footer, baseStyles.jcc]}>
      <ActivityIndicator
        size="small"
        color={themeColors.primary}
        accessibilityLabel="Loading more"
      />
    </View>
  );
}
