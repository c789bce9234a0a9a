import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import type { Routes } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { CodeField } from '@/ui/code/CodeField';
import { Input } from '@/ui/input/Input';
import { useParams } from '@/ui/navigation/routes';
import { useTitle } from '@/ui/navigation/useTitle';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { AppText } from '@/ui/text/AppText';
import { useAccount } from '../contacts/useAccount';
import { confirmCode } from './confirmCode';
import { OwnerCheck } from './OwnerCheck';
import { actionOf, passGate, titleOf } from './passwordGate';

const RULES = { isRequired: true, minLength: 6 };

const ownId = () => Profile.currentUserBlock?.id ?? Auth.currentUserValue?.id ?? 0;

interface GateProps {
  gate: Routes['CheckUserPasswordScreen'];
  hasNoPassword: boolean;
}

/**
 * Stands before every sensitive change of the account: the user proves to be its owner with the
 * password or, while there is none, with a code from an e-mail.
 */
export default function CheckUserPassword() {
  const gate = useParams<'CheckUserPasswordScreen'>();
  const account = useAccount();
  return (
    <RecordFrame of={account} failed="Your account could not be loaded">
      {({ set_password }) => <Gate gate={gate} hasNoPassword={set_password} />}
    </RecordFrame>
  );
}

function Gate({ gate, hasNoPassword }: GateProps) {
  const [id] = useState(ownId);
  // Fixed when the screen opens: the user may set a first password on a screen above this one.
  const [usesCode] = useState(hasNoPassword);
  const [title] = useState(() =>
    usesCode ? translate('TWO_FACTOR.ENTER_COFIRM_CODE') : titleOf(gate),
  );
  useTitle(title);

  useEffect(() => {
    if (usesCode) Profile.sendEmailPassCode(id).catch(handleError);
  }, [usesCode, id]);

  const ask = (secret: string, captcha: object) => {
    const request = { action: actionOf[gate.type], ...captcha };
    return usesCode
      ? confirmCode(id, { email_otp: secret, ...request })
      : Profile.checkPassword({ password: secret, ...request });
  };

  return (
    <OwnerCheck
      rules={RULES}
      check={ask}
      passed={({ check_password_token }) => passGate(gate, check_password_token)}
    >
      {({ value, change, isInvalid, isRefused, submit }) =>
        usesCode ? (
          <View style={styles.code}>
            <AppText>Please enter the confirmation code sent to your email</AppText>
            <CodeField label={title} value={value} change={change} isWrong={isRefused} />
          </View>
        ) : (
          <Input
            type="password"
            value={value}
            changeInput={change}
            isInvalid={isInvalid}
            returnKeyType="go"
            onSubmitEditing={submit}
          />
        )
      }
    </OwnerCheck>
  );
}

const styles = StyleSheet.create({ code: { padding: 16, paddingBottom: 0, gap: 16 } });
