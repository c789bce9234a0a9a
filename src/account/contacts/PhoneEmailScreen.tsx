import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { returnTo } from '@/core/navigation';
import { translate } from '@/core/texts';
import { HeaderBack } from '@/ui/navigation/HeaderBack';
import { useParams } from '@/ui/navigation/routes';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useThemeStyles } from '@/ui/theme';
import { useReadOnReturn } from '@/ui/useAppReturn';
import { EmailCard } from './EmailCard';
import { NoContacts } from './NoContacts';
import { PhoneCard } from './PhoneCard';
import { rereadAccount } from './rereadAccount';
import { useAccount } from './useAccount';

/** The account's e-mail addresses or phone numbers. */
export default function PhoneEmailScreen() {
  const { type } = useParams<'PhoneEmailScreen'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const account = useAccount();

  useLayoutEffect(() => {
    navigation.setOptions({
      title: type === 'email' ? 'Email' : translate('CONTACTS.PHONE'),
      headerLeft: () => <HeaderBack onPressBack={() => returnTo('ContactsScreen')} />,
    });
  }, [navigation, type]);

  // An address is usually confirmed outside the app, which may stay open meanwhile.
  useEffect(() => void rereadAccount(), []);
  useReadOnReturn(rereadAccount);

  if (!account.record) {
    return <RecordFrame of={account} failed="Your account could not be loaded" />;
  }
  const contacts = account.record[type] ?? [];
  const Card = type === 'email' ? EmailCard : PhoneCard;

  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      {contacts.map((contact) => (
        <Card key={contact.value} contact={contact} isOnly={contacts.length === 1} />
      ))}
      {contacts.length === 0 && <NoContacts type={type} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingVertical: 12, gap: 12 } });
