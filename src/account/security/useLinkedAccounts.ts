import { facebook, google, leaveGoogle, type Provider } from '@/auth/social/providers';
import { askProvider } from '@/auth/social/socialSignIn';
import { Profile } from '@/core/profile';
import type { SocialAccount, SocialAccounts } from '@/core/records/account';
import type { SocialProvider } from '@/core/records/session';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import type { SocialAccount as ProvidedAccount } from '@/platform/signIn/socialAccount';
import { confirm } from '@/ui/confirm';
import { useRecord } from '@/ui/reading/useRecord';
import { useWork } from '@/ui/useWork';

interface Requests {
  link: (account: ProvidedAccount) => Promise<{ social_accounts: SocialAccounts }>;
  unlink: () => Promise<unknown>;
  /** The remote configuration can turn linking off, except for Apple. */
  isOffered: () => boolean;
}

const requests: Record<SocialProvider, Requests> = {
  'google-oauth2': {
    link: ({ accessToken }) => Profile.linkCurrentUserToGoogle(accessToken),
    unlink: async () => {
      await leaveGoogle();
      await Profile.unLinkToGoogle();
    },
    isOffered: () => remoteConfig.getBoolean('soc_auth_google'),
  },
  facebook: {
    link: ({ accessToken }) => Profile.linkCurrentUserToFacebook(accessToken),
    unlink: Profile.unLinkToFacebook,
    isOffered: () => remoteConfig.getBoolean('soc_auth_fb'),
  },
  'apple-id': {
    link: ({ accessToken, firstName, lastName }) =>
      Profile.linkCurrentUserToApple({
        access_token: accessToken,
        first_name: firstName,
        last_name: lastName,
      }),
    unlink: Profile.unLinkToApple,
    isOffered: () => true,
  },
};

function tellUnavailable(provider: string) {
  showAlert(
    translate('AUTH.SOC_AUTH_UNAVAILABLE_HEADER', { provider }),
    translate('AUTH.SOC_AUTH_UNAVAILABLE_MESSAGE', { provider }),
    [{ text: translate('REFUND.GOT_IT') }],
  );
}

/** Accounts that the server does not mention are not linked. */
const isLinked = (account?: SocialAccount | null): account is SocialAccount =>
  Object.keys(account ?? {}).length > 0;

const readAccounts = async () => (await Profile.getSocials())?.social_accounts;

/** The accounts at other services with which the user can sign in here too. */
export function useLinkedAccounts() {
  const accounts = useRecord<SocialAccounts>(readAccounts, { isQuiet: true });
  const { isBusy, run } = useWork();

  const accountOf = ({ name }: Provider) => {
    const account = accounts.record?.[name];
    return isLinked(account) ? account : undefined;
  };

  const link = async (provider: Provider) => {
    const account = await askProvider(
      provider === facebook ? { ...facebook, failureText: 'Facebook auth error' } : provider,
      'Google play services not available or outdated',
    );
    if (!account) return;
    const { name } = provider;
    await run(
      async () => {
        const reply = await makeChange({
          send: () => requests[name].link(account),
          read: Profile.getSocials,
          isDone: ({ social_accounts }) => isLinked(social_accounts[name]),
        });
        accounts.take(reply.social_accounts);
      },
      () => {
        if (provider === google) void leaveGoogle();
      },
    );
  };

  const unlink = ({ name }: Provider) =>
    run(async () => {
      await makeChange({
        send: requests[name].unlink,
        read: Profile.getSocials,
        isDone: ({ social_accounts }) => !isLinked(social_accounts[name]),
      });
      accounts.change({ [name]: null });
    });

  const press = (provider: Provider) => {
    if (accountOf(provider)) {
      const question = {
        title: translate('UNLINK_ACC.UNLINK_SOCIAL'),
        text: translate('UNLINK_ACC.UNLINK_MSG_2'),
        yes: translate('SECURITY.UNLINK'),
        destructive: true,
      };
      return confirm(question, () => unlink(provider));
    }
    if (!requests[provider.name].isOffered()) return tellUnavailable(provider.title);
    return link(provider);
  };

  return { accounts, accountOf, press, isBusy };
}
