import Check from 'lucide-react-native/icons/check';
import Copy from 'lucide-react-native/icons/copy';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import type { UserPromoCode } from '@/core/records/promocode';
import { Pressable } from '@/ui/button/Pressable';
import { DividedRow } from '@/ui/DividedRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useCopy } from '@/ui/useCopy';
import { DiscountBadge } from './DiscountBadge';
import { shortDate } from './promoDates';

export type PromocodeState = 'active' | 'inactive';

interface OwnPromoCodeCardProps {
  state: PromocodeState;
  promocode: UserPromoCode;
  showInactivePromocodeInfo: () => void;
}

/** A promo code of the customer. A press copies an active code, and explains an inactive one. */
export function OwnPromoCodeCard({
  state,
  promocode,
  showInactivePromocodeInfo,
}: OwnPromoCodeCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { isCopied, copy } = useCopy(promocode.promocode);
  const isActive = state === 'active';
  const Icon = isActive ? (isCopied ? Check : Copy) : Info;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={isActive ? 'Copies the code' : 'Shows more'}
      aria-live="polite"
      onPress={isActive ? copy : showInactivePromocodeInfo}
      style={({ pressed }) => [styles.card, baseStyles.bgUI7, pressed && styles.pressed]}
    >
      <View style={styles.facts}>
        <View style={styles.line}>
          <DiscountBadge discount={promocode.discount} isActive={isActive} />
          <AppText size={16} weight="semibold" lines={1} style={styles.code}>
            {promocode.promocode}
          </AppText>
        </View>
        {isActive && (
          <DividedRow wraps>
            <AppText size={12} tone="second">
              Exp. date: {shortDate(promocode.expiration_date)}
            </AppText>
            <AppText size={12} tone="second">
              Remaining: {promocode.available}
            </AppText>
          </DividedRow>
        )}
      </View>
      <View role={isCopied ? 'img' : undefined} aria-label={isCopied ? 'Copied' : undefined}>
        <Icon size={20} color={isCopied ? colors.success : colors.ui2} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    marginHorizontal: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  code: { flexShrink: 1 },
});
