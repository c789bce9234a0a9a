import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useValue } from '@/core/live/useValue';
import type { AccountInfo } from '@/core/records/account';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { accountForm } from './AccountForm';
import { BirthDate } from './BirthDate';
import { ClockChoice } from './ClockChoice';
import { NameInput } from './NameInput';

/** The user's own data. Each field is saved by itself, and the header shows when that happens. */
export function AccountFields({ known }: { known: AccountInfo }) {
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const [form] = useState(() => accountForm(known).open(known));
  const { account, fields } = useValue(form.state);
  const { isSaving, failed } = useValue(form.saving);

  useEffect(() => () => void form.save(), [form]);
  useEffect(() => {
    if (!isSaving) return;
    navigation.setOptions({ title: translate('Saving') });
    return () => navigation.setOptions({ title: translate('TOOLBAR.CONTACT_INFORMATION') });
  }, [navigation, isSaving]);

  const name = (field: 'first_name' | 'last_name') => ({
    field: fields[field],
    canEdit: account.can_edit,
    change: (value: string) => form.change(field, value),
    save: () => void form.save(),
  });

  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <NameInput placeholder={translate('CONTACTS.TYPE_FIRST_NAME')} {...name('first_name')} />
      <NameInput placeholder={translate('CONTACTS.TYPE_LAST_NAME')} {...name('last_name')} />
      <BirthDate
        value={fields.birthdate.value}
        canEdit={account.birthdate_can_edit}
        changeValue={(value) => form.change('birthdate', value)}
      />
      {fields.time_format.value !== '' && (
        <View style={styles.format}>
          <AppText weight="semibold">{translate('CONTACTS.TIME_FORMAT')}:</AppText>
          <ClockChoice
            value={fields.time_format.value}
            changeValue={(value) => form.change('time_format', value)}
          />
        </View>
      )}
      {failed.length > 0 && !isSaving && (
        <View style={styles.failed}>
          <AppText tone="danger" accessibilityRole="alert" style={styles.text}>
            Some changes are not saved.
          </AppText>
          <Button
            size={32}
            color="neutral9"
            extraStyles={styles.again}
            txt={translate('FILES_LIST.TRY_AGAIN')}
            pressed={() => form.save()}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 16 },
  format: { marginTop: 20, marginHorizontal: 16, gap: 8 },
  failed: {
    marginTop: 16,
    marginHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  text: { flex: 1 },
  again: { width: 100 },
});
