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
  const { step, input, ...form } = usePayoutForm({
    task,
    steps: account ? [owner] : [phone, owner],
    toBody: ({ payment_info = '', ...details }) =>
      account ? details : { payment_info: wholeNumber(dialCode, payment_info), ...details },
    quiet: true,
  });
  const number = input('payment_info');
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
            {...number}
            keyboardType="number-pad"
            autoComplete="tel"
            textContentType="telephoneNumber"
            before={
              !hasDialCode(number.field?.value ?? '') && (
                <DialCode code={dialCode} open={pickDialCode} />
              )
            }
          />
        </FormCard>
      ) : (
        <FormCard>
          <CaptionedField
            caption="Name:"
            {...input('name')}
            advice="First and last name in Latin letters"
            placeholder="Type your name"
            autoComplete="name"
          />
          <CountryField
            {...input('country_code')}
            placeholder="Select your country"
            withPlus={false}
          />
          <CaptionedField caption="City:" {...input('address_city')} placeholder="Type your city" />
          <CaptionedField
            caption="Address:"
            {...input('address_first_line')}
            placeholder="Type your address"
          />
          <CaptionedField
            caption="Postal/ZIP code:"
            {...input('address_post_code')}
            placeholder="Type your postal/ZIP code"
          />
        </FormCard>
      )}
      <AddPaymentAccountBottom {...form} />
    </>
  );
}
