import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** How much is taken off a price, in per cent. */
export function OffBadge({ discount }: { discount: number }) {
  const { colors } = useThemeStyles();
  return (
    <View style={[styles.badge, { backgroundColor: colors.complete }]}>
      <AppText size={12} weight="semibold" tone="onButton">
        {discount}% {translate('DRAFT_ORDER.OFF')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6 },
});
