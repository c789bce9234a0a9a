import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useValue } from '@/core/live/useValue';
import { isPaymentSought } from '@/core/saving/payOnce';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** A spinner with a text that says what is being waited for. */
export function Processing({ text }: { text?: string }) {
  const { baseStyles, colors } = useThemeStyles();
  const isSearching = useValue(isPaymentSought);
  return (
    <View style={[styles.page, baseStyles.background]}>
      <LoadingOverlay shown={isSearching} />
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
