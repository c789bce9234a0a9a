import { useState } from 'react';
import { ownCountry, wholeNumber } from '@/core/profile/phoneNumber';
import { NAME_ADVICE } from '@/ui/cards/CardFields';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FormCard } from '@/ui/forms/FormCard';
import { PhoneField } from '@/ui/forms/PhoneField';
import { CountryField } from './CountryField';
import { PayoutFormButton } from './PayoutFormButton';
import { COUNTRY_OF_UNKNOWN, type PayoutTask, usePayoutForm } from './usePayoutForm';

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
  const [phoneCountry, setPhoneCountry] = useState(() => ownCountry(COUNTRY_OF_UNKNOWN, false));
  const { step, input, ...form } = usePayoutForm({
    task,
    steps: account ? [owner] : [phone, owner],
    toBody: ({ payment_info = '', ...details }) => {
      if (account) return details;
      // The server stores the numbers of payout accounts without a plus.
      return { payment_info: wholeNumber(payment_info, phoneCountry).replace('+', ''), ...details };
    },
    quiet: true,
  });
  const isPhoneStep = !account && step === 1;

  return (
    <>
      {isPhoneStep ? (
        <FormCard>
          <PhoneField
            caption="Your M-Pesa account phone number:"
            {...input('payment_info')}
            country={phoneCountry}
            setCountry={setPhoneCountry}
            withPlus={false}
          />
        </FormCard>
      ) : (
        <FormCard>
          <CaptionedField
            caption="Name:"
            {...input('name')}
            advice={NAME_ADVICE}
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
      <PayoutFormButton {...form} />
    </>
  );
}
