import { ScrollView, StyleSheet, View } from 'react-native';
import type { DepositOutcome } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { PaymentAnimation } from '@/ui/animations/PaymentAnimation';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { useHaptic } from '@/ui/motion/useHaptic';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { PaymentSearch } from '../payment/PaymentSearch';
import { useDepositHeader } from '../payment/useDepositHeader';
import { continueAfterDeposit } from './continueAfterDeposit';
import { PendingClockIcon } from './PendingClockIcon';

/** Unknown states count as pending, since the payment may still succeed. */
function resultOf(outcome?: Partial<DepositOutcome>) {
  if (!outcome || outcome.state === 'error') return 'failed';
  return outcome.state === 'success' ? 'successful' : 'pending';
}

/** Shows how a deposit ended. Its button goes on to what the money was for, or tries again. */
export default function DepositStatusScreen() {
  const end = useParams<'DepositStatusScreen'>();
  const { data: outcome } = end;
  const { baseStyles, colors } = useThemeStyles();
  const tap = useHaptic('light');
  useDepositHeader({ id: outcome?.id, canGoBack: false });
  const result = resultOf(outcome);
  const isPaid = result === 'successful';

  return (
    <View style={[styles.fill, baseStyles.background]}>
      <PaymentSearch />
      <ScrollView contentContainerStyle={styles.content}>
        {result === 'pending' ? (
          <PendingClockIcon size={70} color={colors.ui2} />
        ) : (
          <PaymentAnimation key={result} size={isPaid ? 200 : 135} isPaid={isPaid} onEnd={tap} />
        )}
        <AppText heading size={16} weight="semibold" center accessibilityLiveRegion="polite">
          Payment {result}!
        </AppText>
        <Explanation result={result} outcome={outcome} />
      </ScrollView>
      <FadedFoot>
        <ReadFirstButton
          size={48}
          color={isPaid ? 'green' : 'neutral7'}
          txt={translate(isPaid ? 'DEPOSIT.PROCEED' : 'DEPOSIT.TRY_AGAIN')}
          pressed={() => continueAfterDeposit(end)}
        />
      </FadedFoot>
    </View>
  );
}

interface ExplanationProps {
  result: ReturnType<typeof resultOf>;
  outcome?: Partial<DepositOutcome>;
}

function Explanation({ result, outcome = {} }: ExplanationProps) {
  const { descriptor, reason, tips } = outcome;
  if (result === 'pending') {
    return (
      <AppText center>
        Transaction is still processing or held for review. We will keep querying a gateway for 48
        hours.
      </AppText>
    );
  }
  if (result === 'successful') {
    return descriptor ? (
      <AppText center>
        Transaction will appear as <AppText weight="semibold">{descriptor}</AppText> on your
        statement
      </AppText>
    ) : null;
  }
  return (
    <>
      {reason ? (
        <AppText center>
          Transaction has been declined with the reason: <AppText weight="bold">{reason}</AppText>
        </AppText>
      ) : null}
      {tips ? (
        <AppText size={12} tone="second" center>
          {tips}
        </AppText>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    paddingVertical: 24,
    gap: 12,
  },
});
