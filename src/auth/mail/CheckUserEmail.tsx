import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Auth } from '@/core/auth';
import { translate } from '@/core/texts';
import { DonePage } from '@/ui/DonePage';
import { useThemeStyles } from '@/ui/theme';

/** Tells a signed-in user that the link which resets the password is on its way. */
export default function CheckUserEmail() {
  const navigation = useNavigation();
  const [email] = useState(() => Auth.currentUserValue?.email);
  const { txtStyles } = useThemeStyles();
  return (
    <DonePage title={translate('ADD_EMAIL.CHECK')} leave={navigation.goBack}>
      {translate('AUTH.CHECK')} <Text style={txtStyles.fs14SemiBold}>{email}</Text>{' '}
      {translate('AUTH.CHECK_EMAIL_TEXT')}
    </DonePage>
  );
}
