import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { PrivacyLinksComponent } from '../consent/PrivacyLinksComponent';
import type { LockedAccountHandle } from '../LockedAccountSheet';
import { EmailSignUpLink } from './EmailSignUpLink';
import { SocialButton } from './SocialButton';
import { SocialHeading } from './SocialHeading';
import { useProviders } from './useProviders';
import { useSocialSignIn } from './useSocialSignIn';

interface SocButtonsProps {
  /** Fills a sheet that asks a visitor to sign up, with a way to do so by e-mail. */
  orderAuth?: boolean;
  /** Logos without labels, whose presses are counted as sign-ups. */
  new_signup_flow?: boolean;
  /** Answers a locked account; without it a message does. */
  detachRef?: RefObject<LockedAccountHandle | null>;
  /** Closes the sheet and opens the sign-up by e-mail. */
  closeModal?: () => void;
}

/** Signing in, or up, with an account of Google, Facebook or Apple. */
export function SocButtonsComponent({
  orderAuth = false,
  new_signup_flow = false,
  detachRef,
  closeModal,
}: SocButtonsProps) {
  const { offered, isTurnedOff } = useProviders();
  const { signIn, showUnavailable, asked, isEntering } = useSocialSignIn({
    countsPresses: new_signup_flow,
    lockedSheet: detachRef,
  });

  return (
    <View style={styles.block}>
      <LoadingOverlay shown={isEntering} />
      <SocialHeading isInSheet={orderAuth} hasButtons={offered.length > 0} />
      {offered.length > 0 && (
        <View style={styles.row}>
          {offered.map((provider) => (
            <SocialButton
              key={provider.name}
              provider={provider}
              isLabelled={!new_signup_flow}
              isAsked={asked === provider}
              disabled={asked !== undefined}
              pressed={() => (isTurnedOff(provider) ? showUnavailable : signIn)(provider)}
            />
          ))}
        </View>
      )}
      {orderAuth && (
        <>
          <EmailSignUpLink pressed={() => closeModal?.()} />
          <PrivacyLinksComponent signUp orderAuth />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 16, gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
});
