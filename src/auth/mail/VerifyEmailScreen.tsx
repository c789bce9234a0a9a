import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Auth } from '@/core/auth';
import { signOut } from '@/core/auth/signOut';
import { isSessionOver } from '@/core/http/apiError';
import { log } from '@/core/log';
import { translate } from '@/core/texts';
import { VerifyEmailAnimation } from '@/ui/animations/VerifyEmailAnimation';
import { Button } from '@/ui/button/Button';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { useAppReturn } from '@/ui/useAppReturn';
import { openShell, enterApp } from '../enterApp';
import { MailNotice } from './MailNotice';

/** Opens the app for an applicant who has followed the mailed link by now. */
async function checkUserVerified() {
  const user = await Auth.getUser();
  if (user?.role === 'applicant' && user.state === 'active') enterApp(user);
}

/** The link that confirms the address is on its way. An applicant has to follow it first. */
export default function VerifyEmailScreen() {
  const [{ email, user }] = useState(useParams<'VerifyEmail'>());
  const { isFocused } = useNavigation();
  const mustConfirm = user.role === 'applicant' && user.state === 'unverified';

  useAppReturn(() => {
    checkUserVerified().catch((failure: unknown) => {
      // Signing out loses nothing here, and the mailed link begins a session of its own.
      if (isSessionOver(failure) && isFocused()) return signOut();
      log('Look whether the e-mail is verified', failure);
    });
  });

  return (
    <MailNotice
      Animation={VerifyEmailAnimation}
      email={email}
      button={
        mustConfirm ? (
          <Button
            size={48}
            color="neutral9"
            txt={translate('AUTH.LOG_OUT')}
            tone="primary"
            pressed={signOut}
          />
        ) : (
          <Button
            size={48}
            color="neutral9"
            txt={translate('REFUND.GOT_IT_LOGIN')}
            pressed={openShell}
          />
        )
      }
    >
      {translate('AUTH.WE_SENT_EMAIL')}
      <AppText size={16} weight="semibold" tone="inherit">
        {email}
      </AppText>
      {'\n'}
      {translate('AUTH.GO_TO_YOUR_EMAIL')}
    </MailNotice>
  );
}
