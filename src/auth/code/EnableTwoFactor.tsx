import { useState } from 'react';
import { showFailure } from '@/core/failures/showFailure';
import { appEvents } from '@/core/live/appEvents';
import { returnTo, type Routes } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { AppText } from '@/ui/text/AppText';
import { CodePage } from './CodePage';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The second factor of the signed-in user has changed. */
    twoFactorProfile: [];
  }
}

/** Meanwhile another phone has switched it on. This key would replace the one that is used there. */
const tellOn = () =>
  showAlert(
    'Two-factor authentication is on already',
    'If it was set up on another device, choose “Add new device” to use it here too.',
    [{ text: translate('GOT_IT'), onPress: () => returnTo('TwoFactor') }],
  );

/** Confirms the key of a new authenticator app with the first code from it. */
export function EnableTwoFactor({ secret_key }: Routes['ConfirmTwoFactor']) {
  // With another app in use already, the server's state does not tell whether this one was added.
  const [isFirst] = useState(() => !Profile.currentUserBlock?.is_2fa_enabled);
  const check = async (code: string) => {
    try {
      if (isFirst && (await Profile.getUserBlock())?.is_2fa_enabled) return tellOn();
      await makeChange({
        send: () => Profile.verifyTwoFactor(secret_key, code),
        read: () => Profile.readUserBlock(),
        isDone: ({ is_2fa_enabled }) => isFirst && is_2fa_enabled,
        needsNoReread: !isFirst,
      });
      appEvents.emit('twoFactorProfile');
      returnTo('TwoFactor');
    } catch (failure) {
      await showFailure(failure);
    }
  };

  return (
    <CodePage check={check}>
      <AppText>{translate('AUTH.TWO_AUTH.CONFIRM_CODE')}</AppText>
    </CodePage>
  );
}
