import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { LoadingOverlay } from '@/ui/LoadingOverlay';

interface AddPaymentAccountBottomProps {
  isFormValid: boolean;
  submit: () => void;
  isBusy: boolean;
  /** Told by forms whose button says what comes next. */
  stepNumber?: number;
  edit?: boolean;
}

/** The button of every payout form. */
export function AddPaymentAccountBottom({
  isFormValid,
  submit,
  isBusy,
  stepNumber,
  edit = false,
}: AddPaymentAccountBottomProps) {
  const isNext = stepNumber === 1;
  const last = stepNumber && edit ? 'PAYMENT_ACCOUNTS.PROCEED' : 'PAYMENT_ACCOUNTS.ADD';
  return (
    <View style={styles.button}>
      <Button
        size={48}
        color={isNext ? 'blue' : 'green'}
        txt={translate(isNext ? 'PAYMENT_ACCOUNTS.NEXT' : last)}
        disabled={!isFormValid}
        loading={isBusy}
        pressed={submit}
      />
      <LoadingOverlay quiet shown={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, justifyContent: 'flex-end', margin: 16 },
});
