import { StyleSheet, View } from 'react-native';
import type { UserPromoCode } from '@/core/records/promocode';
import { translate } from '@/core/texts';
import { RowButton } from '@/ui/button/RowButton';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { DividedRow } from '@/ui/DividedRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { DiscountBadge } from './DiscountBadge';
import { fullDate } from './promoDates';

interface PromoCodeOptionProps {
  promocode: UserPromoCode;
  pressCode: () => void;
  /** The look of the order form, which also tells how often the code can be used. */
  newForm?: boolean;
  isSelected?: boolean;
}

/** One of the customer's promo codes, to pick. */
export function PromoCodeOption({
  promocode: { promocode, discount, expiration_date, available },
  pressCode,
  newForm = false,
  isSelected = false,
}: PromoCodeOptionProps) {
  const { baseStyles } = useThemeStyles();
  const expires = translate(newForm ? 'DRAFT_ORDER.EXP_DATE' : 'DRAFT_ORDER.EXPIRES_AT');
  return (
    <RowButton
      role="radio"
      checked={isSelected}
      onPress={pressCode}
      style={[
        styles.card,
        baseStyles.bgUI8,
        isSelected ? baseStyles.brUIPrimary : baseStyles.brUI6,
      ]}
    >
      <View style={styles.facts}>
        <View style={styles.line}>
          {newForm && <DiscountBadge discount={discount} isActive />}
          <AppText size={16} weight="semibold" lines={1} style={styles.code}>
            {promocode}
          </AppText>
          {!newForm && <AppText tone="success">({discount}%)</AppText>}
        </View>
        <DividedRow wraps>
          <AppText size={12} tone="second">
            {expires}: {fullDate(expiration_date)}
          </AppText>
          {newForm && (
            <AppText size={12} tone="second">
              {translate('PROMOCODE.AVAILABLE')}: {available}
            </AppText>
          )}
        </DividedRow>
      </View>
      <Checkbox radioBtn iconFillColorSame isSelected={isSelected} disabled />
    </RowButton>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  facts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  code: { flexShrink: 1 },
});
