import { useState } from 'react';
import { showFailure } from '@/core/failures/showFailure';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { useMemberCaptcha } from '@/ui/captcha/useMemberCaptcha';
import { SendCodeButton } from '@/ui/code/SendCodeButton';
import { useCountdown } from '@/ui/code/useCountdown';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

interface ResendCodeProps {
  phone: string;
  onSent: () => void;
}

/** Sends a new code, and offers another one after a pause. */
export function ResendCode({ phone, onSent }: ResendCodeProps) {
  const { passCaptcha, captcha } = useMemberCaptcha();
  const { secondsLeft, countDown } = useCountdown();
  const [wasSent, setWasSent] = useState(false);

  const resend = async () => {
    const proof = await passCaptcha();
    if (!proof) return;
    try {
      const reply = await Profile.resendCodePhone(phone, proof.g_recaptcha_response);
      easeOnIOS();
      countDown(reply.seconds_to_next_sending);
      setWasSent(true);
      onSent();
    } catch (failure) {
      await showFailure(failure);
    }
  };

  return (
    <>
      <SendCodeButton
        first={translate('AUTH.TWO_AUTH.RESEND_CODE')}
        wasSent={wasSent}
        // The button comes back when the last second begins.
        secondsLeft={secondsLeft > 1 ? secondsLeft : 0}
        send={resend}
      />
      {captcha}
    </>
  );
}
