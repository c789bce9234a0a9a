import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PaymentAccountType } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { SquareButton } from '@/ui/button/SquareButton';
import { Fade } from '@/ui/Fade';
import { svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { feesText, maxAmountText } from './limitTexts';

interface PaymentLimitsProps {
  types: PaymentAccountType[];
  close: () => void;
}

/** What each kind of account can take and what it costs; the content of a sheet. */
export function PaymentLimits({ types, close }: PaymentLimitsProps) {
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.sheet}>
      <View style={styles.title}>
        <AppText heading size={16} weight="semibold" style={styles.grows}>
          {translate('PAYMENT_ACCOUNTS.AVAILABLE_PAYMENT_OPTIONS')}
        </AppText>
        <SquareButton icon={svgList.close} label="Close" pressed={close} />
      </View>
      <View style={[styles.row, baseStyles.borderBottomUI6]}>
        <View style={styles.kind} />
        <AppText size={12} tone="second" style={styles.amount}>
          {translate('PAYMENT_ACCOUNTS.MAX_AMOUNT')}
        </AppText>
        <AppText size={12} tone="second" style={styles.fees}>
          {translate('PAYMENT_ACCOUNTS.FEES')}
        </AppText>
      </View>
      <BottomSheetScrollView style={styles.grows} contentContainerStyle={styles.rows}>
        {types.map(({ value, title, limits }) => (
          <View key={value} style={styles.row}>
            <AppText lines={2} style={styles.kind}>
              {title}
            </AppText>
            <AppText style={styles.amount}>
              {maxAmountText(limits).replace('(min ', '(min\u00a0')}
            </AppText>
            <AppText style={styles.fees}>{feesText(limits)}</AppText>
          </View>
        ))}
      </BottomSheetScrollView>
      <View style={[styles.button, { paddingBottom: Math.max(bottom, 16) }]}>
        <Fade into="ui7" />
        <Button
          size={48}
          color="primary"
          txt={translate('PAYMENT_ACCOUNTS.GOT_IT')}
          pressed={close}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingHorizontal: 16 },
  title: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  grows: { flex: 1 },
  rows: { paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 3 },
  kind: { flex: 5 },
  amount: { flex: 7, textAlign: 'right' },
  fees: { flex: 4, textAlign: 'right' },
  button: { paddingTop: 8 },
});
