import { StyleSheet, View } from 'react-native';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FormCard } from '@/ui/forms/FormCard';
import { AddPaymentAccountBottom } from './AddPaymentAccountBottom';
import { CountryField } from './CountryField';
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
  const { step, fields, changeForm, ...form } = usePayoutForm({
    task,
    steps: account ? [holder] : [number, holder],
  });
  return (
    <>
      {!account && step === 1 ? (
        <FormCard>
          <CaptionedField
            caption="Your Bank Account number / IBAN:"
            field={fields.payment_info}
            onChangeText={(text) => changeForm('payment_info', text)}
            placeholder="Account number / IBAN"
            autoComplete="off"
          />
        </FormCard>
      ) : (
        <FormCard>
          <CaptionedField
            caption="Your Name:"
            field={fields.name}
            onChangeText={(text) => changeForm('name', text)}
            placeholder="First name and last name"
            autoComplete="name"
          />
          <CaptionedField
            caption="Bank Identifier Code (SWIFT):"
            field={fields.bank_acc}
            onChangeText={(text) => changeForm('bank_acc', text)}
            placeholder="SWIFT"
          />
          <CountryField
            field={fields.country_code}
            placeholder="Country"
            setCode={({ iso2 }) => changeForm('country_code', iso2)}
          />
          <View style={styles.row}>
            <CaptionedField
              caption="City:"
              field={fields.address_city}
              onChangeText={(text) => changeForm('address_city', text)}
              placeholder="City"
              style={styles.half}
            />
            <CaptionedField
              caption="Postal/ZIP code:"
              field={fields.address_post_code}
              onChangeText={(text) => changeForm('address_post_code', text)}
              placeholder="Postal code"
              style={styles.half}
            />
          </View>
          <CaptionedField
            caption="Address:"
            field={fields.address_first_line}
            onChangeText={(text) => changeForm('address_first_line', text)}
            placeholder="Address"
          />
        </FormCard>
      )}
      <AddPaymentAccountBottom {...form} />
    </>
  );
}

const styles = StyleSheet.create({
  // A caption may take two lines.
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  half: { width: '48%' },
});
