import { StyleSheet, View } from 'react-native';
import { BackToApplication } from '@/auth/application/BackToApplication';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { RowButton } from '@/ui/button/RowButton';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { useParams } from '@/ui/navigation/routes';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useThemeStyles } from '@/ui/theme';
import { MenuRowContent } from '../MenuRowContent';
import { AccountFields } from './AccountFields';
import { useAccount } from './useAccount';

function openPhones() {
  if (Profile.currentAccountValue?.phone) navigate('PhoneEmailScreen', { type: 'phone' });
  else navigate('CheckUserPasswordScreen', { type: 'phone' });
}

/** The user's own data, with links to the e-mail addresses and phone numbers. */
export default function ContactsScreen() {
  const { applicant = false, sectionTitle = '' } = useParams<'ContactsScreen'>() ?? {};
  const { baseStyles } = useThemeStyles();
  const account = useAccount();

  if (!account.record) {
    return <RecordFrame of={account} failed="Your account could not be loaded" />;
  }
  return (
    <KeyboardPage style={baseStyles.background} contentStyle={styles.page}>
      {applicant && <BackToApplication isTight title={sectionTitle} />}
      <AccountFields known={account.record} />
      <View>
        <RowButton role="button" onPress={() => navigate('PhoneEmailScreen', { type: 'email' })}>
          <MenuRowContent withoutBorderTop imageName="mail" name="Email" />
        </RowButton>
        <RowButton role="button" onPress={openPhones}>
          <MenuRowContent imageName="phone" name={translate('CONTACTS.PHONE')} />
        </RowButton>
      </View>
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 12, gap: 12 } });
