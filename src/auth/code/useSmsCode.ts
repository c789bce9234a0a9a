import { useState } from 'react';
import { showFailure } from '@/core/failures/showFailure';
import { Profile } from '@/core/profile';
import { useCountdown } from '@/ui/code/useCountdown';

/** Sends the code of a sign-in by SMS, and counts down to when it may be sent again. */
export function useSmsCode(token: string, onFailure: (failure: unknown) => void) {
  const [wasSent, setWasSent] = useState(false);
  const { secondsLeft, countDown } = useCountdown();

  const sendSms = async (onSent: () => void) => {
    try {
      countDown((await Profile.twoFactorLoginSms(token)).seconds_to_next_sending);
      setWasSent(true);
      onSent();
    } catch (failure) {
      onFailure(failure);
      await showFailure(failure);
    }
  };

  return { wasSent, secondsLeft, sendSms };
}
