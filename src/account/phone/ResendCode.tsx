import { useState } from 'react';
import { Text } from 'react-native';
import { later } from '@/core/later';
import { Profile } from '@/core/profile';
import { showFailure } from '@/core/showFailure';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { useMemberCaptcha } from '@/ui/captcha/useMemberCaptcha';
import { useCountdown } from '@/ui/code/useCountdown';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useThemeStyles } from '@/ui/theme';

const REQUEST_DELAY_MS = 1000;

interface ResendCodeProps {
  phone: string;
  onSent: () => void;
}

/** Sends the code once more, and again when that has had time to arrive. */
export function ResendCode({ phone, onSent }: ResendCodeProps) {
  const { txtStyles } = useThemeStyles();
  const { passCaptcha, captcha } = useMemberCaptcha();
  const { secondsLeft, countDown } = useCountdown();
  const [wasSent, setWasSent] = useState(false);

  const resend = async () => {
    await later(REQUEST_DELAY_MS);
    const proof = await passCaptcha();
    if (!proof) return;
    try {
      const reply = await Profile.resendCodePhone(phone, proof.g_recaptcha_response);
      easeOnIOS();
      // The button comes back when the last second begins.
      countDown(reply.seconds_to_next_sending - 1);
      setWasSent(true);
      onSent();
    } catch (failure) {
      await showFailure(failure);
    }
  };

  const question = translate('AUTH.TWO_AUTH.RECEIVE_CODE');
  if (secondsLeft > 0) {
    return (
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
        {question}
        {'\n'}
        {translate('AUTH.TWO_AUTH.SEND_ANOTHER')}{' '}
        <Text style={txtStyles.txtUI1}>{secondsLeft + 1}</Text> {translate('AUTH.TWO_AUTH.SECONDS')}
        .
      </Text>
    );
  }
  return (
    <>
      <Button
        size={48}
        color="neutral7"
        txt={
          wasSent
            ? `${question} ${translate('AUTH.TWO_AUTH.SEND_AGAIN')}`
            : translate('AUTH.TWO_AUTH.RESEND_CODE')
        }
        pressed={resend}
      />
      {captcha}
    </>
  );
}
