import { useState } from 'react';
import { Text } from 'react-native';
import { Auth } from '@/core/auth';
import { signOut } from '@/core/auth/signOut';
import { translate } from '@/core/texts';
import { VerifyEmailAnimation } from '@/ui/animations/VerifyEmailAnimation';
import { Button } from '@/ui/button/Button';
import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { useAppReturn } from '@/ui/useAppReturn';
import { openShell, signInHandOver } from '../signInHandOver';
import { MailNotice } from './MailNotice';

/** Lets an applicant in who has followed the link by now. */
async function checkUserVerified() {
  const user = await Auth.getUser();
  if (user?.role === 'applicant' && user.state === 'active') signInHandOver(user);
}

/** The link that confirms the address is on its way. An applicant has to follow it first. */
export default function VerifyEmailScreen() {
  const [{ email, user }] = useState(useParams<'VerifyEmail'>());
  const { txtStyles } = useThemeStyles();
  const mustConfirm = user.role === 'applicant' && user.state === 'unverified';

  useAppReturn(() => {
    checkUserVerified().catch((failure: unknown) => console.log('Verified', failure));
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
            extraTxtStyles={txtStyles.txtPrimary}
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
      <Text style={txtStyles.fs16SemiBold}>{email}</Text>
      {'\n'}
      {translate('AUTH.GO_TO_YOUR_EMAIL')}
    </MailNotice>
  );
}
