import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { SavedCard } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { WeightyButton } from '@/ui/button/WeightyButton';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { DialCode } from '@/ui/forms/DialCode';
import { FormCard } from '@/ui/forms/FormCard';
import { useStepForm } from '@/ui/forms/useStepForm';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { PageFoot } from '@/ui/PageFoot';
import { AmountCard } from '../cards/AmountCard';
import { CardFacts } from '../cards/CardFacts';
import type { TypedProof } from './nmiPages';

const isRequired = true;
const digitsIn = (text: string) => text.replace(/\D/g, '');

function ownCountry() {
  const code = Profile.currentUserBlock?.country?.toLowerCase() || 'us';
  return Profile.getCountries().find(({ iso2 }) => iso2 === code);
}

interface NmiFormProps {
  selectedCard: SavedCard;
  amount: number | string;
  pay: (proof: TypedProof) => void;
}

/** Asks for what the gateway wants to know of the card. */
export function NmiForm({ selectedCard, amount, pay }: NmiFormProps) {
  const { need_avs_check, need_add_phone } = selectedCard;
  const [country, setCountry] = useState(ownCountry);
  const dialCode = country?.dialCode ?? '';
  /** The phone's own autofill brings the dial code along. */
  const nationalNumber = (text: string) =>
    digitsIn(text.startsWith(dialCode) ? text.slice(dialCode.length) : text);
  const { input, isFormValid, submit } = useStepForm<keyof TypedProof>({
    steps: [
      {
        cvc: { isRequired, minLength: 3 },
        ...(need_avs_check && { postalCode: { isRequired, minLength: 3 } }),
        ...(need_add_phone && { phone: { isRequired, minLength: 6 } }),
      },
    ],
    firstValue: () => '',
    send: async ({ cvc, postalCode = '', phone }) =>
      pay({ cvc, postalCode, phone: phone ? dialCode + phone : '' }),
  });

  const pickCode = () =>
    navigate('SelectCodeModal', {
      items: Profile.getCountries(),
      selectedCode: country?.iso2,
      onGoBack: setCountry,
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
          <CaptionedField
            caption={`${translate('VERIFY.TYPE_PHONE')}:`}
            {...input('phone', nationalNumber)}
            placeholder="Type your phone number"
            keyboardType="number-pad"
            autoComplete="tel"
            before={<DialCode code={dialCode} open={pickCode} />}
          />
        </FormCard>
      </KeyboardPage>
      <PageFoot>
        <WeightyButton
          size={48}
          color="blue"
          icon="next"
          txt={translate('DEPOSIT.PROCEED')}
          disabled={!isFormValid}
          pressed={submit}
        />
      </PageFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  // A caption may take two lines.
  fields: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  half: { flex: 1 },
});
