import { useEffect, useState } from 'react';
import { later } from '@/core/later';
import { Profile } from '@/core/profile';
import { showFailure } from '../showFailure';

const REQUEST_DELAY_MS = 500;
const TICK_MS = 1000;

/** Sends the code of a sign-in by SMS, and counts down to when it may be sent again. */
export function useSmsCode(token: string, onSent: () => void) {
  const [wasSent, setWasSent] = useState(false);
  const [isSending, setSending] = useState(false);
  const [endsAt, setEndsAt] = useState(0);
  const [now, setNow] = useState(0);

  // Taken from the clock: while the user reads the SMS in another app, no timer runs.
  const secondsLeft = Math.max(0, Math.ceil((endsAt - now) / TICK_MS));
  const isWaiting = secondsLeft > 0;

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, [isWaiting]);

  const sendSms = async () => {
    setSending(true);
    await later(REQUEST_DELAY_MS);
    try {
      const { seconds_to_next_sending: seconds } = await Profile.twoFactorLoginSms(token);
      setNow(Date.now());
      setEndsAt(seconds > 0 ? Date.now() + seconds * TICK_MS : 0);
      setWasSent(true);
      onSent();
    } catch (failure) {
      await showFailure(failure);
    }
    setSending(false);
  };

  return { wasSent, isSending, secondsLeft, sendSms };
}
