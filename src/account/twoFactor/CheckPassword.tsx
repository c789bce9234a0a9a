import { PASSWORD_RULES } from '@/auth/credentialFields';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { Input } from '@/ui/input/Input';
import { OwnerCheck } from '../password/OwnerCheck';

/** Asks for the password before the second factor can be changed. */
export default function CheckPassword() {
  const check = (password: string, captcha: object) =>
    Profile.checkPassword({ password, action: 'two_factor_auth', ...captcha });
  return (
    <OwnerCheck
      rules={PASSWORD_RULES}
      check={check}
      passed={(proof) => navigate('TwoFactor', proof)}
    >
      {({ value, change, isInvalid, submit }) => (
        <Input
          type="password"
          value={value}
          placeholder={translate('SECURITY.ENTER_PASS')}
          changeInput={change}
          isInvalid={isInvalid}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      )}
    </OwnerCheck>
  );
}
