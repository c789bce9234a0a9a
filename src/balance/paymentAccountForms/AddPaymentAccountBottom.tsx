import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/core/texts';
import { WeightyButton } from '@/ui/button/WeightyButton';
import { LoadingOverlay } from '@/ui/LoadingOverlay';

interface AddPaymentAccountBottomProps {
  isFormValid: boolean;
  submit: () => void;
  isBusy: boolean;
  /** Told by forms whose button says what comes next. */
  stepNumber?: number;
  edit?: boolean;
}

/** The button of every payout form. A slow second press does not send a step that nobody has read. */
export function AddPaymentAccountBottom({
  isFormValid,
  submit,
  isBusy,
  stepNumber,
  edit = false,
}: AddPaymentAccountBottomProps) {
  const { bottom } = useSafeAreaInsets();
  const isNext = stepNumber === 1;
  const last = stepNumber && edit ? 'PAYMENT_ACCOUNTS.PROCEED' : 'PAYMENT_ACCOUNTS.ADD';
  return (
    <View style={[styles.button, { marginBottom: bottom + 16 }]}>
      <WeightyButton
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
  button: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 16, marginHorizontal: 16 },
});
