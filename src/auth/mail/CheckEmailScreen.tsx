import { returnTo } from '@/core/navigation';
import { translate } from '@/core/texts';
import { CheckEmailAnimation } from '@/ui/animations/CheckEmailAnimation';
import { Button } from '@/ui/button/Button';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { MailNotice } from './MailNotice';

/** The link that resets the password is on its way. */
export default function CheckEmailScreen() {
  const { email } = useParams<'CheckEmail'>();
  return (
    <MailNotice
      Animation={CheckEmailAnimation}
      email={email.value}
      button={
        <Button
          size={48}
          color="neutral9"
          txt={translate('REFUND.GOT_IT_LOGIN')}
          pressed={() => returnTo('Login')}
        />
      }
    >
      Check your{' '}
      <AppText size={16} weight="semibold" tone="inherit">
        {email.value}
      </AppText>{' '}
      inbox for instructions on how to reset your password
    </MailNotice>
  );
}
