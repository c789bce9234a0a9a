import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface PriceLineProps {
  /** Cents; nothing while it is on its way. */
  price?: number;
  /** Loads the price again after a failure. */
  retry?: () => void;
}

/** What a larger size costs on top. */
export function PriceLine({ price, retry }: PriceLineProps) {
  const { colors } = useThemeStyles();
  if (price === undefined && retry) {
    return (
      <Button size={32} color="neutral6" txt={translate('FILES_LIST.TRY_AGAIN')} pressed={retry} />
    );
  }
  return (
    <View style={[styles.line, { backgroundColor: colors.primary }]}>
      {price === undefined ? (
        <ActivityIndicator accessibilityLabel="Loading" color={colors.btnText} size="small" />
      ) : (
        <AppText tone="onButton" center>
          Price changed +{Billing.inDollars(price)}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, justifyContent: 'center', borderRadius: 8 },
});
