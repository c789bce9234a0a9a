import { useRef, useState } from 'react';
import { showFlash } from '@/core/flash';
import { CaptchaModal } from './CaptchaModal';

/** The user sees the tick for a moment before the modal goes. */
const SEND_DELAY_MS = 1500;
const FAILURES = ['error', 'expired'];

/**
 * The question whether the user is a person. `askCaptcha` shows it and resolves to the token, or to
 * nothing when there is none; `captcha` goes into the screen.
 */
export function useCaptcha() {
  const [isShown, setIsShown] = useState(false);
  const settle = useRef<(token?: string) => void>(undefined);

  const askCaptcha = () => {
    setIsShown(true);
    return new Promise<string | undefined>((resolve) => {
      settle.current = resolve;
    });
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

  return { askCaptcha, captcha: isShown && <CaptchaModal onAnswer={takeAnswer} /> };
}
