import { useState } from 'react';
import { EMAIL_RULES } from '@/auth/credentialFields';
import { CredentialInput } from '@/auth/CredentialInput';
import { Profile } from '@/core/profile';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { FormControl } from '@/ui/forms/formControl';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';
import { FormPage } from '../FormPage';
import { findContact } from './findContact';
import { rereadAccount } from './rereadAccount';

/** How many screens to close: this one and the password check before it. */
const BACK_TO_LIST = 2;

/** Asks for a new e-mail address, which replaces the present one once it is confirmed. */
export default function AddEmailScreen() {
  const { token } = useParams<'AddEmailScreen'>();
  const [email, setEmail] = useState(() => FormControl.control('', EMAIL_RULES));
  const [isChecked, setChecked] = useState(false);
  const leave = useLeave();
  const { isBusy, run } = useWork();

  const submit = () => {
    setChecked(true);
    if (!email.valid) return;
    void run(async () => {
      await makeChange({
        send: () =>
          Profile.addEmail({ email: email.value, action: 'add', check_password_token: token }),
        read: () => findContact('email', email.value),
        isDone: ({ confirmed }) => !confirmed,
      });
      await rereadAccount();
      leave(BACK_TO_LIST);
    });
  };

  return (
    <FormPage
      button={translate('CONTACTS.SAVE_CHANGES')}
      isReady={email.valid}
      isBusy={isBusy}
      submit={submit}
    >
      <CredentialInput
        type="changeEmail"
        field={email}
        isChecked={isChecked}
        changeInput={(text) => setEmail((field) => FormControl.setValue(text, field))}
        // The button stays disabled while the address is invalid, so the field says what is wrong.
        onBlur={() => setChecked(email.value !== '')}
        returnKeyType="done"
        onSubmitEditing={submit}
      />
    </FormPage>
  );
}
