import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** What is about to be paid; dollars. */
export function AmountCard({ amount }: { amount: number | string }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <AppText tone="second">Amount (USD):</AppText>
      <AppText size={24} weight="semibold">
        {Billing.toMask(amount)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16, padding: 16, borderRadius: 12, gap: 4 },
});
