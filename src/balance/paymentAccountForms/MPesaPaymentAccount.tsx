import { useState } from 'react';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { DialCode } from '@/ui/forms/DialCode';
import { FormCard } from '@/ui/forms/FormCard';
import { AddPaymentAccountBottom } from './AddPaymentAccountBottom';
import { CountryField } from './CountryField';
import { ownCountry, type PayoutTask, usePayoutForm } from './usePayoutForm';
import { hasDialCode, wholeNumber } from './wholeNumber';

const isRequired = true;
const phone = { payment_info: { minLength: 5, isRequired } };
const owner = {
  name: { isRequired, isCardName: true },
  country_code: { isRequired },
  address_city: { isRequired },
  address_first_line: { isRequired },
  address_post_code: { isRequired },
};

export function MPesaPaymentAccount({ task }: { task: PayoutTask }) {
  const { account } = task;
  const [phoneCountry, setPhoneCountry] = useState(ownCountry);
  const dialCode = phoneCountry?.dialCode ?? '';
  const { step, fields, changeForm, ...form } = usePayoutForm({
    task,
    steps: account ? [owner] : [phone, owner],
    toBody: ({ payment_info = '', ...details }) =>
      account ? details : { payment_info: wholeNumber(dialCode, payment_info), ...details },
    quiet: true,
  });
  const isPhoneStep = !account && step === 1;

  const pickDialCode = () =>
    navigate('SelectCodeModal', {
      items: Profile.getCountries(false),
      selectedCode: phoneCountry?.iso2,
      onGoBack: setPhoneCountry,
    });

  return (
    <>
      {isPhoneStep ? (
        <FormCard>
          <CaptionedField
            caption="Your M-Pesa account phone number:"
            field={fields.payment_info}
            onChangeText={(text) => changeForm('payment_info', text)}
            keyboardType="number-pad"
            autoComplete="tel"
            textContentType="telephoneNumber"
            before={
              !hasDialCode(fields.payment_info?.value ?? '') && (
                <DialCode code={dialCode} open={pickDialCode} />
              )
            }
          />
        </FormCard>
      ) : (
        <FormCard>
          <CaptionedField
            caption="Name:"
            field={fields.name}
            onChangeText={(text) => changeForm('name', text)}
            advice="First and last name in Latin letters"
            placeholder="Type your name"
            autoComplete="name"
          />
          <CountryField
            field={fields.country_code}
            placeholder="Select your country"
            setCode={({ iso2 }) => changeForm('country_code', iso2)}
            withPlus={false}
          />
          <CaptionedField
            caption="City:"
            field={fields.address_city}
            onChangeText={(text) => changeForm('address_city', text)}
            placeholder="Type your city"
          />
          <CaptionedField
            caption="Address:"
            field={fields.address_first_line}
            onChangeText={(text) => changeForm('address_first_line', text)}
            placeholder="Type your address"
          />
          <CaptionedField
            caption="Postal/ZIP code:"
            field={fields.address_post_code}
            onChangeText={(text) => changeForm('address_post_code', text)}
            placeholder="Type your postal/ZIP code"
          />
        </FormCard>
      )}
      <AddPaymentAccountBottom {...form} />
    </>
  );
}
