import { useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { returnTo, type Routes } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { showFailure } from '@/core/failures/showFailure';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { CodePage } from './CodePage';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The second factor of the signed-in user has changed. */
    twoFactorProfile: [];
  }
}

/** Confirms the key of a new authenticator app with the first code from it. */
export function EnableTwoFactor({ secret_key }: Routes['ConfirmTwoFactor']) {
  // With another app in use already, the server's state does not tell whether this one was added.
  const [isFirst] = useState(() => !Profile.currentUserBlock?.is_2fa_enabled);
  const check = async (code: string) => {
    try {
      await makeChange({
        about: 'two-factor',
        send: () => Profile.verifyTwoFactor(secret_key, code),
        read: () => Profile.getUserBlock(),
        isDone: ({ is_2fa_enabled }) => isFirst && is_2fa_enabled,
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
