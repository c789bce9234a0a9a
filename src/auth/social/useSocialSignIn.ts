import { type RefObject, useState } from 'react';
import { beginTry, showFailure } from '@/core/failures/showFailure';
import { isRefusal } from '@/core/http/apiError';
import { navigate } from '@/core/navigation';
import { visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import type { SocialAccount } from '@/platform/signIn/socialAccount';
import { askReactivation } from '../askReactivation';
import { isLockedAccount, type LockedAccountHandle } from '../LockedAccountSheet';
import { sendSignUpPress } from '../signInTracking';
import { facebook, leaveGoogle, type Provider } from './providers';
import { askProvider, exchangeAccount } from './socialSignIn';

interface SocialSignInOptions {
  countsPresses: boolean;
  lockedSheet?: RefObject<LockedAccountHandle | null>;
}

/** Signs in, or up, through a provider. */
export function useSocialSignIn({ countsPresses, lockedSheet }: SocialSignInOptions) {
  /** The provider whose own page is open. */
  const [asked, setAsked] = useState<Provider>();
  const [isEntering, setEntering] = useState(false);

  const enter = async (provider: Provider, account: SocialAccount, activate?: true) => {
    if (countsPresses) sendSignUpPress(provider.name);
    beginTry();
    setEntering(true);
    const { submitted } = visitorsOrders;
    const options = {
      ...(activate && { activate }),
      ...(submitted && { front_order_id: submitted.id }),
    };
    await exchangeAccount(provider, account, options).catch((failure: unknown) => {
      if (provider !== facebook) void leaveGoogle();
      return answerFailure(failure, () => void enter(provider, account, true));
    });
    setEntering(false);
  };

  const answerFailure = async (failure: unknown, reactivate: () => void) => {
    if (isRefusal(failure, 'DEACTIVATED_USER_ERROR')) askReactivation(reactivate);
    else if (lockedSheet && isLockedAccount(failure)) lockedSheet.current?.present(failure);
    else await showFailure(failure);
  };

  const signIn = async (provider: Provider) => {
    setAsked(provider);
    const account = await askProvider(provider);
    setAsked(undefined);
    if (account) await enter(provider, account);
  };

  /** For a provider that the operators have turned off. */
  const showUnavailable = ({ title: provider }: Provider) => {
    showAlert(
      translate('AUTH.SOC_AUTH_UNAVAILABLE_HEADER', { provider }),
      translate('AUTH.SOC_AUTH_UNAVAILABLE_MESSAGE', { provider }),
      [
        { text: translate('CANCEL'), style: 'cancel' },
        { text: 'Use forgot password', onPress: () => navigate('ForgotPassword', { provider }) },
      ],
    );
  };

  return { signIn, showUnavailable, asked, isEntering };
}
