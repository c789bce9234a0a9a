import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { isRefusal } from '@/core/http/apiError';
import type { Routes } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { enterApp } from '../enterApp';
import { CodePage } from './CodePage';
import { SmsOffer, SupportOffer } from './offers';
import { phoneOf } from './phoneOf';
import { useSmsCode } from './useSmsCode';

/** The second step of a sign-in. After a wrong code, it offers an SMS or the support chat. */
export function SignInTwoFactor({ token, is_sms_otp_allow }: Routes['ConfirmLoginTwoFactor']) {
  const [phone] = useState(() => phoneOf(token));
  const [hasFailed, setFailed] = useState(false);
  const isAccepted = useRef(false);
  const { goBack } = useNavigation();

  /** Goes back if this sign-in has expired, as after a right code whose reply was lost. */
  const leaveExpired = (failure: unknown) => {
    if (isRefusal(failure, 'challenge_expired')) goBack();
  };
  const sms = useSmsCode(token, leaveExpired);

  const check = async (code: string) => {
    try {
      // A code works only once, so an accepted one is not sent again when the user could not be
      // read.
      if (!isAccepted.current) await Profile.verifyTwoFactorLogin(token, code);
      isAccepted.current = true;
      enterApp(await Auth.getUser());
    } catch (failure) {
      leaveExpired(failure);
      handleError(failure);
      // A lost connection says nothing about the code.
      const isWrong = isRefusal(failure) && !isAccepted.current;
      if (isWrong) setFailed(true);
      return isWrong;
    }
  };

  return (
    <CodePage
      check={check}
      offer={(startAgain) =>
        hasFailed &&
        (is_sms_otp_allow ? <SmsOffer sms={sms} onSent={startAgain} /> : <SupportOffer />)
      }
    >
      <View style={{ gap: 8 }}>
        <AppText heading size={20} weight="semibold">
          {translate('TWO_FACTOR.TITLE')}
        </AppText>
        <AppText>
          {sms.secondsLeft > 0 ? (
            <>
              {translate('AUTH.TWO_AUTH.SEND_SMS_1')}{' '}
              <AppText weight="semibold" tone="inherit">
                {phone}
              </AppText>
              . {translate('AUTH.TWO_AUTH.SEND_SMS_2')}
            </>
          ) : (
            translate('AUTH.TWO_AUTH.ENTER_CODE')
          )}
        </AppText>
      </View>
    </CodePage>
  );
}
