import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Billing } from '@/core/billing';
import { useFrames } from '@/core/live/useFrames';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { refusalReason, tellRefusal } from '../refusalReason';

/** Checks in advance whether a withdrawal is allowed, so that the button answers at once. */
export function useWithdrawPermission() {
  const navigation = useNavigation();
  /** Resolves with the server's reason for refusing a withdrawal, if there is one. */
  const reason = useRef<Promise<string | undefined>>(Promise.resolve(undefined));

  const checkWithdraw = () => {
    const before = reason.current;
    reason.current = Billing.checkWithdrawal().then(
      () => undefined,
      // If the check was not answered, the result before it counts.
      (failure: unknown) => refusalReason(failure) ?? before,
    );
  };
  const check = useEffectEvent(checkWithdraw);
  const isFocused = useIsFocused();
  useEffect(() => check(), [isFocused]);
  // A notification may tell that an account was verified, without which nothing is paid out.
  useFrames(['wallet', 'in-app-notifications'], checkWithdraw);
  useWhenOutdated(checkWithdraw);

  return {
    checkWithdraw,
    async openWithdraw() {
      const refusal = await reason.current;
      // The user has left the screen meanwhile.
      if (!navigation.isFocused()) return;
      if (!refusal) return navigate('RequestWithdrawScreen');
      // Checks again, as the reason may no longer hold at the next press.
      tellRefusal(translate('PAYMENT_BAR.WITHDRAWAL_REQUEST'), refusal, checkWithdraw);
    },
  };
}
