import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Auth } from '@/core/auth';
import { translate } from '@/core/texts';
import { DonePage } from '@/ui/DonePage';
import { AppText } from '@/ui/text/AppText';

/** Tells a signed-in user that the link which resets the password is on its way. */
export default function CheckUserEmail() {
  const navigation = useNavigation();
  const [email] = useState(() => Auth.currentUserValue?.email);
  return (
    <DonePage title={translate('ADD_EMAIL.CHECK')} leave={navigation.goBack}>
      {translate('AUTH.CHECK')}{' '}
      <AppText weight="semibold" tone="inherit">
        {email}
      </AppText>{' '}
      {translate('AUTH.CHECK_EMAIL_TEXT')}
    </DonePage>
  );
}
