import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PaymentAccountType } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';
import { feesText, maxAmountText } from './limitTexts';

interface PaymentLimitsProps {
  types: PaymentAccountType[];
  close: () => void;
}

/** What each kind of account can take and what it costs; the content of a sheet. */
export function PaymentLimits({ types, close }: PaymentLimitsProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const heading = [txtStyles.fs12Regular, txtStyles.txtUI2];
  const text = [txtStyles.fs14Regular, txtStyles.txtUI1];
  return (
    <View style={styles.sheet}>
      <View style={styles.title}>
        <Text
          accessibilityRole="header"
          style={[txtStyles.fs16SemiBold, txtStyles.txtUI1, styles.grows]}
        >
          {translate('PAYMENT_ACCOUNTS.AVAILABLE_PAYMENT_OPTIONS')}
        </Text>
        <SquareButton icon={svgList.close} label="Close" pressed={close} />
      </View>
      <View style={[styles.row, baseStyles.borderBottomUI6]}>
        <View style={styles.kind} />
        <Text style={[heading, styles.amount]}>{translate('PAYMENT_ACCOUNTS.MAX_AMOUNT')}</Text>
        <Text style={[heading, styles.fees]}>{translate('PAYMENT_ACCOUNTS.FEES')}</Text>
      </View>
      <BottomSheetScrollView style={styles.grows}>
        {types.map(({ value, title, limits }) => (
          <View key={value} style={styles.row}>
            <Text numberOfLines={1} style={[text, styles.kind]}>
              {title}
            </Text>
            <Text style={[text, styles.amount]}>{maxAmountText(limits)}</Text>
            <Text style={[text, styles.fees]}>{feesText(limits)}</Text>
          </View>
        ))}
      </BottomSheetScrollView>
      <View style={[styles.button, { paddingBottom: Math.max(bottom, 16) }]}>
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
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 5 },
  kind: { flex: 5 },
  amount: { flex: 7, textAlign: 'right' },
  fees: { flex: 4, textAlign: 'right' },
  button: { paddingTop: 8 },
});
