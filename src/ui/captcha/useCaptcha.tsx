import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { showFlash } from '@/core/failures/flash';
import { AppConfig } from '@/core/settings/config';
import { CaptchaModal } from './CaptchaModal';

/** The user sees the tick for a moment before the modal goes. */
const SEND_DELAY_MS = 1500;
const FAILURES = ['error', 'expired'];

/**
 * Asks whether the user is a person before a request that needs it, while `isOn` says so. The screen
 * has to draw `captcha`.
 */
export function useCaptcha(isOn: () => boolean) {
  const [isShown, setIsShown] = useState(false);
  // Hidden while another page is open, or it would cover one that a push has opened.
  const isFocused = useIsFocused();
  const settle = useRef<(token?: string) => void>(undefined);

  const ask = () => {
    setIsShown(true);
    return new Promise<string | undefined>((resolve) => {
      settle.current = resolve;
    });
  };

  /** Resolves to what the request has to carry, or to nothing when it must not be sent. */
  const passCaptcha = async (): Promise<{ g_recaptcha_response?: string } | undefined> => {
    if (AppConfig.mode !== 'prod' || !isOn()) return {};
    const token = await ask();
    return token ? { g_recaptcha_response: token } : undefined;
  };

  const close = (token?: string) => {
    setIsShown(false);
    settle.current?.(token);
    settle.current = undefined;
  };

  const takeAnswer = (answer: string) => {
    if (!answer) return;
    const asked = settle.current;
    if (FAILURES.includes(answer)) showFlash('The check did not work. Please try again.', 'danger');
    if (answer === 'cancel' || FAILURES.includes(answer)) close();
    else setTimeout(() => asked === settle.current && close(answer), SEND_DELAY_MS);
  };

  return { passCaptcha, captcha: isShown && isFocused && <CaptchaModal onAnswer={takeAnswer} /> };
}
