import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useValue } from '@/core/live/useValue';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';
import { GatewayPage } from './GatewayPage';
import type { Payment } from './Payment';
import { Processing } from './Processing';
import { useDepositHeader } from './useDepositHeader';

interface DepositFrameProps {
  payment: Payment;
  /** The title until the deposit has a number. */
  title?: string;
  /** What is chosen or filled in before the gateway's page. */
  children?: ReactNode;
}

/** The screen of every deposit: what comes before the gateway's page, that page, and the waiting. */
export function DepositFrame({ payment, title, children }: DepositFrameProps) {
  const { baseStyles } = useThemeStyles();
  const state = useValue(payment.state);
  const { shows, page, pages, transactionId, isCancelable, isCharging } = state;
  useDepositHeader({
    id: isCancelable ? transactionId : undefined,
    title,
    cancel: isCancelable ? () => payment.leave() : undefined,
    canGoBack: !isCharging,
  });

  if (shows === 'page' && page) {
    return (
      <GatewayPage
        key={pages}
        source={page}
        onStart={(address) => payment.pageStarts(address)}
        lost={() => payment.pageLost()}
      />
    );
  }
  if (shows === 'form') {
    return <View style={[styles.fill, baseStyles.background]}>{children}</View>;
  }
  const isKnown = transactionId !== undefined;
  return <Processing text={isKnown ? translate('DEPOSIT.PROCESSING') : undefined} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
