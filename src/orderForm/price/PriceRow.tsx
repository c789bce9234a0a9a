import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { DraftPrice } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { TextLink } from '@/ui/button/TextLink';
import { OrangeInfoIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { fullPrice } from './fullPrice';
import { OffBadge } from './OffBadge';

interface PriceRowProps {
  finalPrice: DraftPrice;
  /** The price belongs to former values; the new one is on its way. */
  isPricing?: boolean;
  /** Loads the price again after a failure. */
  retryPrice?: () => void;
  /** Shows what the price is made of. */
  explain?: () => void;
}

/** What an order will cost, in one line. */
export function PriceRow({
  finalPrice,
  isPricing = false,
  retryPrice,
  explain: explainPrice,
}: PriceRowProps) {
  const { colors } = useThemeStyles();
  const { price, discount = 0 } = finalPrice;
  const undiscounted = fullPrice(finalPrice);
  const isKnown = !isPricing && !retryPrice;
  const explain = isKnown ? explainPrice : undefined;
  return (
    <PressableScale
      disabled={!explain}
      accessibilityHint={explain && 'Shows what the price is made of'}
      accessibilityRole={explain ? 'button' : 'none'}
      handlePress={explain}
      style={styles.row}
    >
      <AppText>{translate('DRAFT_ORDER.ESTIMATED_PRICE')}:</AppText>
      {isPricing && (
        <ActivityIndicator accessibilityLabel="Loading" size="small" color={colors.primary} />
      )}
      {retryPrice && !isPricing && <TextLink text="Try again" press={retryPrice} />}
      {isKnown && (
        <View style={styles.price}>
          {undiscounted !== undefined && (
            <AppText size={12} tone="second">
              (
              <AppText size={12} tone="second" style={styles.struck}>
                {Billing.inDollars(undiscounted)}
              </AppText>
              )
            </AppText>
          )}
          {discount > 0 && <OffBadge discount={discount} />}
          <AppText size={16} weight="semibold">
            {Billing.inDollars(price)}
          </AppText>
          {explain && <OrangeInfoIcon />}
        </View>
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 24,
    columnGap: 8,
  },
  // Stays at the end of the row when it wraps onto a line of its own.
  price: {
    marginStart: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  struck: { textDecorationLine: 'line-through' },
});
