import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/core/navigation';
import type { UserPromoCode } from '@/core/records/promocode';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { DiscountBadge } from './DiscountBadge';
import { PromoCodeOrders } from './PromoCodeOrders';
import { shortDate } from './promoDates';

interface PromoCodeDetailsProps {
  promocode: UserPromoCode;
  closeBottomSheet: () => void;
}

/** What became of a promo code that cannot be used any more. */
export function PromoCodeDetails({
  promocode: { id, promocode, discount, expiration_date },
  closeBottomSheet,
}: PromoCodeDetailsProps) {
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const showsOrders = useFeatureIsOn('promocode_info');

  const openOrder = (orderId: number) => {
    closeBottomSheet();
    navigate('OrderScreen', { id: orderId });
  };

  return (
    <View style={styles.sheet}>
      <View style={[styles.card, baseStyles.bgUI9]}>
        <View style={styles.line}>
          <AppText tone="second">{translate('PROMOCODE.PROMO')}:</AppText>
          <View style={[styles.value, styles.code]}>
            <DiscountBadge discount={discount} />
            <AppText weight="semibold" style={styles.text}>
              {promocode}
            </AppText>
          </View>
        </View>
        <View style={[styles.line, baseStyles.borderTopUI6]}>
          <AppText tone="second">{translate('PROMOCODE.EXP_DATE')}:</AppText>
          <AppText style={styles.value}>{shortDate(expiration_date)}</AppText>
        </View>
      </View>
      <View style={styles.orders}>
        {showsOrders && <PromoCodeOrders promocodeId={id} openOrder={openOrder} />}
      </View>
      <View style={[styles.footer, baseStyles.borderTopUI6, { paddingBottom: 12 + bottom }]}>
        <Button size={40} color="primary" txt="Got it!" pressed={closeBottomSheet} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  card: { marginHorizontal: 16, borderRadius: 12 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 48,
    marginHorizontal: 16,
    paddingVertical: 8,
  },
  // Stays at the end of the row when it wraps onto a line of its own.
  value: { flexShrink: 1, marginStart: 'auto' },
  code: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  orders: { flex: 1 },
  footer: { paddingTop: 12, paddingHorizontal: 16 },
});
