import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FormCard } from '@/ui/forms/FormCard';
import { CountryField } from './CountryField';
import { PayoutFormButton } from './PayoutFormButton';
import { type PayoutTask, usePayoutForm } from './usePayoutForm';

const isRequired = true;
const number = { payment_info: { isRequired } };
const holder = {
  name: { isRequired },
  bank_acc: { isRequired },
  country_code: { isRequired },
  address_city: { isRequired },
  address_first_line: { isRequired },
  address_post_code: { isRequired },
};

export function BankAccount({ task }: { task: PayoutTask }) {
  const { account } = task;
  const { step, input, ...form } = usePayoutForm({
    task,
    steps: account ? [holder] : [number, holder],
  });
  return (
    <>
      {!account && step === 1 ? (
        <FormCard>
          <CaptionedField
            caption="Your Bank Account number / IBAN:"
            {...input('payment_info')}
            placeholder="Account number / IBAN"
            autoComplete="off"
          />
        </FormCard>
      ) : (
        <FormCard>
          <CaptionedField
            caption="Your Name:"
            {...input('name')}
            placeholder="First name and last name"
            autoComplete="name"
          />
          <CaptionedField
            caption="Bank Identifier Code (SWIFT):"
            {...input('bank_acc')}
            placeholder="SWIFT"
          />
          <CountryField {...input('country_code')} placeholder={translate('COUNTRY')} />
          <View style={styles.row}>
            <CaptionedField
              caption="City:"
              {...input('address_city')}
              placeholder="City"
              style={styles.half}
            />
            <CaptionedField
              caption="Postal/ZIP code:"
              {...input('address_post_code')}
              placeholder="Postal code"
              style={styles.half}
            />
          </View>
          <CaptionedField
            caption="Address:"
            {...input('address_first_line')}
            placeholder="Address"
          />
        </FormCard>
      )}
      <PayoutFormButton {...form} />
    </>
  );
}

const styles = StyleSheet.create({
  // Keeps the fields in line when a caption takes two lines.
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  half: { width: '48%' },
});
