import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ownCountry, wholeNumber } from '@/core/profile/phoneNumber';
import type { SavedCard } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FormCard } from '@/ui/forms/FormCard';
import { PhoneField } from '@/ui/forms/PhoneField';
import { useStepForm } from '@/ui/forms/useStepForm';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { AmountCard } from '../cards/AmountCard';
import { CardFacts } from '../cards/CardFacts';
import type { TypedProof } from './nmiPages';

const isRequired = true;
const digitsIn = (text: string) => text.replace(/\D/g, '');

interface NmiFormProps {
  selectedCard: SavedCard;
  amount: number | string;
  pay: (proof: TypedProof) => Promise<unknown>;
}

/** Asks for the card's CVC and, if the card needs them, the postal code and a phone number. */
export function NmiForm({ selectedCard, amount, pay }: NmiFormProps) {
  const { need_avs_check, need_add_phone } = selectedCard;
  const [country, setCountry] = useState(() => ownCountry('us'));
  const { input, isFormValid, isBusy, submit } = useStepForm<keyof TypedProof>({
    steps: [
      {
        cvc: { isRequired, minLength: 3 },
        ...(need_avs_check && { postalCode: { isRequired, minLength: 3 } }),
        ...(need_add_phone && { phone: { isRequired, minLength: 6 } }),
      },
    ],
    firstValue: () => '',
    send: async ({ cvc, postalCode = '', phone }) =>
      pay({ cvc, postalCode, phone: phone ? wholeNumber(phone, country) : '' }),
  });

  return (
    <KeyboardSpace>
      <KeyboardPage>
        <AmountCard amount={amount} />
        <FormCard>
          <CardFacts card={selectedCard} />
          <View style={styles.fields}>
            <CaptionedField
              caption="Enter CVC code:"
              {...input('cvc', (text) => digitsIn(text).slice(0, 4))}
              placeholder="CVC"
              secureTextEntry
              keyboardType="number-pad"
              autoComplete="cc-csc"
              maxLength={4}
              style={styles.half}
            />
            <CaptionedField
              caption="Enter Postal code:"
              {...input('postalCode')}
              placeholder="12345"
              autoCapitalize="characters"
              autoComplete="postal-code"
              style={styles.half}
            />
          </View>
          <PhoneField
            caption={`${translate('VERIFY.TYPE_PHONE')}:`}
            {...input('phone')}
            placeholder="Type your phone number"
            country={country}
            setCountry={setCountry}
          />
        </FormCard>
      </KeyboardPage>
      <FadedFoot>
        <ReadFirstButton
          size={48}
          color="blue"
          icon="next"
          txt={translate('DEPOSIT.PROCEED')}
          disabled={!isFormValid}
          loading={isBusy}
          pressed={submit}
        />
      </FadedFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  // A caption may take two lines.
  fields: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  half: { flex: 1 },
});
