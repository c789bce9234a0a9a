import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { showFlash } from '@/core/failures/flash';
import { isRefusal } from '@/core/http/apiError';
import { navigate, returnTo } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { AccountInfo } from '@/core/records/account';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { CodeField, isWholeCode } from '@/ui/code/CodeField';
import { useTypedCode } from '@/ui/code/useTypedCode';
import { useLeave } from '@/ui/navigation/useLeave';
import { AppText } from '@/ui/text/AppText';
import { useWork } from '@/ui/useWork';
import { rereadAccount } from '../contacts/rereadAccount';
import { FormPage } from '../FormPage';
import type { PhonePurpose } from '../params';
import { ResendCode } from './ResendCode';

const CODE_LENGTH = 4;

/** Closes the screens of this change. */
function leave(purpose?: PhonePurpose) {
  if (purpose === '2fa') return returnTo('SettingsScreen');
  returnTo('ContactsScreen');
  navigate('PhoneEmailScreen', { type: 'phone' });
}

const isConfirmed = (account: AccountInfo | null, phone: string) =>
  account?.phone?.some(({ value, confirmed }) => value === phone && confirmed) ?? false;

interface EnterCodeProps {
  phone: string;
  /** What the number was added for. */
  purpose?: PhonePurpose;
  /** How many screens to close once the number is confirmed. */
  screens: number;
}

/** Confirms a phone number with the code that was sent there. */
export function EnterCode({ phone, purpose, screens }: EnterCodeProps) {
  const navigation = useNavigation();
  const closeBelow = useLeave();
  const { isBusy, run } = useWork();
  const { code, setWrong, startAgain, field } = useTypedCode();

  const verify = () =>
    run(
      async () => {
        // A code works only once. If the reply is lost, the account shows whether it was accepted.
        await makeChange({
          send: () => Profile.verifyPhone({ key: code, phone }),
          read: () => Profile.getAccount(),
          isDone: (account) => isConfirmed(account, phone),
        });
        await rereadAccount();
        if (navigation.isFocused()) {
          navigate('PhoneVerified', { phoneOnGoBack: () => leave(purpose) });
          return;
        }
        // The user has opened another page from a notification, and stays there.
        closeBelow(screens);
        showFlash(translate('VERIFY.PHONE_VERIFICATION'), 'success');
      },
      (failure) => setWrong(isRefusal(failure)),
    );

  return (
    <FormPage
      button={translate('VERIFY.VERIFY_CODE')}
      isReady={isWholeCode(code, CODE_LENGTH)}
      isBusy={isBusy}
      submit={() => void verify()}
      underCard={
        <>
          <AppText tone="second">{translate('VERIFY.PHONE_HELP')}</AppText>
          <AppText tone="second">{translate('VERIFY.PHONE_HELP1')}</AppText>
          <AppText tone="second">{translate('VERIFY.PHONE_HELP2')}</AppText>
          <AppText tone="second">{translate('VERIFY.PHONE_HELP3')}</AppText>
        </>
      }
      overButton={<ResendCode phone={phone} onSent={startAgain} />}
    >
      <View style={styles.code}>
        <AppText>{translate('VERIFY.4_DIGIT_ENTER')}</AppText>
        <CodeField
          {...field}
          label={translate('AUTH.TWO_AUTH.VERIFICATION_CODE')}
          length={CODE_LENGTH}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ code: { padding: 16, paddingBottom: 0, gap: 16 } });
