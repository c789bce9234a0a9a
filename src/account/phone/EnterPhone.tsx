import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showFlash } from '@/core/failures/flash';
import { logged } from '@/core/log';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { ownCountry, phoneDigits, wholeNumber } from '@/core/profile/phoneNumber';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { useMemberCaptcha } from '@/ui/captcha/useMemberCaptcha';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { FormControl } from '@/ui/forms/formControl';
import { Input } from '@/ui/input/Input';
import { PickField } from '@/ui/input/PickField';
import { AppText } from '@/ui/text/AppText';
import { useWork } from '@/ui/useWork';
import { findContact } from '../contacts/findContact';
import { rereadAccount } from '../contacts/rereadAccount';
import { FormPage } from '../FormPage';

const RULES = { minLength: 5, isRequired: true };
const DEFAULT_COUNTRY = 'us';
const CODE_SHOWN_MS = 10_000;

/** In development the code is shown on the screen, as no SMS arrives. */
async function tellCode(phone: string) {
  const reply = await Profile.getPhoneCode(phone);
  if (reply) showFlash(`Code: ${reply.code}`, 'info', CODE_SHOWN_MS);
}

interface EnterPhoneProps {
  /** Authorizes the new number. */
  token: string;
  /** Called with the number to which a code was sent. */
  onAdded: (phone: string) => void;
}

/** Asks for the phone number to add, with the dial code of its country. */
export function EnterPhone({ token, onAdded }: EnterPhoneProps) {
  const { passCaptcha, captcha } = useMemberCaptcha();
  const { isBusy, run } = useWork();
  const [hasPhone] = useState(() => Boolean(Profile.currentAccountValue?.phone?.length));
  const [country, setCountry] = useState(() => ownCountry(DEFAULT_COUNTRY));
  const [phone, setPhone] = useState(() => FormControl.control('', RULES));
  const { dialCode = '', iso2 = '', name = '' } = country ?? {};

  const submit = async () => {
    if (!phone.valid) return;
    const proof = await passCaptcha();
    if (!proof) return;
    await run(async () => {
      const number = wholeNumber(phone.value, country);
      const known = await findContact('phone', number);
      await makeChange({
        send: () => Profile.addPhone(number, token, proof.g_recaptcha_response),
        read: () => findContact('phone', number),
        // If the number was there before, the account does not show whether a new code was sent.
        isDone: () => !known,
        needsNoReread: known !== undefined,
      });
      await rereadAccount();
      onAdded(number);
      tellCode(number).catch(logged('Tell of the phone code'));
    });
  };

  return (
    <FormPage
      button={translate('AUTH.TWO_AUTH.SEND_CODE')}
      isReady={phone.valid}
      isBusy={isBusy}
      submit={() => void submit()}
    >
      {!hasPhone && (
        <AppText tone="second" style={styles.text}>
          {translate('VERIFY.NO_PHONE_TXT')}
        </AppText>
      )}
      <PickField
        label={translate('ADD_PHONE.COUNTRY_CODE')}
        value={`${dialCode} - ${name}`}
        picture={<CountryFlag code={iso2} size={20} />}
        icon={ChevronDown}
        open={() =>
          navigate('SelectCodeModal', {
            items: Profile.getCountries(),
            selectedCode: iso2,
            onGoBack: setCountry,
          })
        }
      />
      <Input
        type="phone"
        value={phone.value}
        placeholder={translate('VERIFY.TYPE_PHONE')}
        changeInput={(text) => setPhone((field) => FormControl.setValue(phoneDigits(text), field))}
        returnKeyType="done"
        onSubmitEditing={() => void submit()}
      />
      <AppText tone="second" style={styles.text}>
        {translate('VERIFY.4_DIGIT')}
      </AppText>
      {captcha}
    </FormPage>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 16, marginHorizontal: 16 } });
