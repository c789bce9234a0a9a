import { StyleSheet, View } from 'react-native';
import type { PaymentAccount } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { CardBrandLogo } from '@/ui/cards/CardBrandLogo';
import { CardDateField, CardHolderField, CardNumberField } from '@/ui/cards/CardFields';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FieldCaption } from '@/ui/forms/FieldCaption';
import { FormCard } from '@/ui/forms/FormCard';
import { AppText } from '@/ui/text/AppText';
import { shownInfo } from '../shownInfo';
import { CountryField } from './CountryField';
import { PayoutFormButton } from './PayoutFormButton';
import { type PayoutTask, usePayoutForm } from './usePayoutForm';

const isRequired = true;
const number = { payment_info: { isRequired, isCardNumber: true } };
const holder = {
  holder_name: { isRequired, isCardName: true },
  exp_date: { isRequired, isExpDate: true },
};
const address = {
  country_code: { isRequired },
  billing_city: { isRequired },
  billing_address: { isRequired },
};

export function BankCardPaymentAccount({ task }: { task: PayoutTask }) {
  const { account } = task;
  const { step, input, ...form } = usePayoutForm({
    task,
    // The number of a stored card cannot be changed, so nothing about it can be wrong.
    steps: [account ? holder : { ...number, ...holder }, address],
    toBody: (details) => ({ payment_info: account?.billing_info?.payment_info, ...details }),
  });
  return (
    <>
      {step === 1 ? (
        <FormCard>
          {account ? (
            <StoredNumber account={account} />
          ) : (
            <CardNumberField {...input('payment_info')} />
          )}
          <View style={styles.row}>
            <CardHolderField {...input('holder_name')} style={styles.holder} />
            <CardDateField {...input('exp_date')} style={styles.date} />
          </View>
        </FormCard>
      ) : (
        <FormCard>
          <CountryField {...input('country_code')} placeholder={translate('COUNTRY')} />
          <CaptionedField caption="City:" {...input('billing_city')} placeholder="City" />
          <CaptionedField caption="Address:" {...input('billing_address')} placeholder="Address" />
        </FormCard>
      )}
      <PayoutFormButton {...form} stepNumber={step} edit={Boolean(account)} />
    </>
  );
}

function StoredNumber({ account }: { account: PaymentAccount }) {
  return (
    <View>
      <FieldCaption text="Card number:" />
      <View style={styles.stored}>
        <CardBrandLogo width={32} height={24} cardNumber={account.billing_info?.payment_info} />
        <AppText size={16}>**** **** {shownInfo(account)}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 16 },
  holder: { flexGrow: 3, flexBasis: 170 },
  date: { flexGrow: 1, flexBasis: 100 },
  stored: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
});
