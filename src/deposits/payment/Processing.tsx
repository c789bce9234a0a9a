import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { PaymentSearch } from './PaymentSearch';

/** A spinner with a text that says what is being waited for. */
export function Processing({ text }: { text?: string }) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={[styles.page, baseStyles.background]}>
      <PaymentSearch />
      <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors.primary} />
      {text !== undefined && (
        <AppText center accessibilityLiveRegion="polite">
          {text}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
});
