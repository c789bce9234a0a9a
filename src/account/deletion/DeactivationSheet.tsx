import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { beginTry, showFailure } from '@/core/failures/showFailure';
import { isRefusal } from '@/core/http/apiError';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { OrangeInfoIcon } from '@/ui/icons';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { signOutBy } from '../signOutBy';

/** What the user has to do first. The server sends one text with a sentence for each reason. */
function reasonsOf(failure: unknown) {
  const message = isRefusal(failure) && failure.error_map?.message;
  if (typeof message !== 'string') return [];
  // An amount such as "$12.50" has a full stop too.
  return message.split(/\.(?!\d)/).filter((reason) => reason.trim() !== '');
}

/** On a narrow phone, the text's own line break would leave one word alone on a line. */
const WARNING = translate('DEACTIVATE_ACC.DEACTIVATE_ACC_TEXT').replace('\n', ' ');

interface DeactivationSheetProps {
  /** Comes from the password check, and authorizes the deletion. */
  token: string;
  closeSheet: () => void;
}

/** Confirms the deletion of the account, or shows what has to be done first. */
export function DeactivationSheet({ token, closeSheet }: DeactivationSheetProps) {
  const { baseStyles } = useThemeStyles();
  const [reasons, setReasons] = useState<string[]>([]);
  const isKept = reasons.length > 0;

  const remove = async () => {
    if (Auth.isCustomer && remoteConfig.getBoolean('new_deactivation_logic')) {
      await Auth.canDeactivateAccount();
      closeSheet();
      navigate('DeactivateCXAccount', { token });
      return;
    }
    const user_id = Auth.currentUserValue?.id ?? 0;
    await signOutBy(() =>
      Auth.deactivateAccount({ user_id, is_agree: true, check_password_token: token }),
    );
  };

  const press = () => {
    if (isKept) return closeSheet();
    beginTry();
    return remove().catch((failure: unknown) => {
      const told = reasonsOf(failure);
      if (told.length === 0) return showFailure(failure);
      easeOnIOS();
      return setReasons(told);
    });
  };

  return (
    <View style={styles.sheet}>
      <View style={styles.title}>
        {isKept && <OrangeInfoIcon />}
        <AppText heading size={16} weight="semibold">
          {translate('DEACTIVATE_ACC.DEACTIVATE_ACC_TITLE')}
        </AppText>
      </View>
      <View style={[styles.stripe, baseStyles.brUI6]} />
      {isKept ? (
        <View style={styles.reasons}>
          <AppText size={16} weight="semibold">
            {translate('DEACTIVATE_ACC.DEACTIVATE')}
          </AppText>
          {reasons.map((reason) => (
            <AppText key={reason}>- {reason.trim()}</AppText>
          ))}
        </View>
      ) : (
        <AppText center>{WARNING}</AppText>
      )}
      <ReadFirstButton
        size={48}
        color={isKept ? 'primary' : 'neutral9'}
        txt={translate(isKept ? 'GOT_IT' : 'DEACTIVATE_ACC.DEACTIVATE_ACC_TITLE')}
        pressed={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  stripe: { borderTopWidth: 1, marginHorizontal: -16 },
  reasons: { gap: 8 },
});
