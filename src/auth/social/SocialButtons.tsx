import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { LegalConsent } from '../consent/LegalConsent';
import type { LockedAccountHandle } from '../LockedAccountSheet';
import { EmailSignUpLink } from './EmailSignUpLink';
import { SocialButton } from './SocialButton';
import { SocialHeading } from './SocialHeading';
import { useProviders } from './useProviders';
import { useSocialSignIn } from './useSocialSignIn';

interface SocialButtonsProps {
  /** Fills a sheet that asks a visitor to sign up, with a way to do so by e-mail. */
  isInSheet?: boolean;
  /** Logos without labels, whose presses are counted as sign-ups. */
  forSignUp?: boolean;
  /** Shows why an account is locked. Without it, the refusal is shown at the top of the screen. */
  lockedSheet?: RefObject<LockedAccountHandle | null>;
  /** Closes the sheet and opens the sign-up by e-mail. */
  signUpByEmail?: () => void;
}

/** Signing in, or up, with an account of Google, Facebook or Apple. */
export function SocialButtons({
  isInSheet = false,
  forSignUp = false,
  lockedSheet,
  signUpByEmail,
}: SocialButtonsProps) {
  const { offered, isTurnedOff } = useProviders();
  const { signIn, showUnavailable, asked, isEntering } = useSocialSignIn({
    countsPresses: forSignUp,
    lockedSheet,
  });

  return (
    <View style={styles.block}>
      <LoadingOverlay shown={isEntering} />
      <SocialHeading isInSheet={isInSheet} hasButtons={offered.length > 0} />
      {offered.length > 0 && (
        <View style={styles.row}>
          {offered.map((provider) => (
            <SocialButton
              key={provider.name}
              provider={provider}
              isLabelled={!forSignUp}
              isAsked={asked === provider}
              disabled={asked !== undefined}
              pressed={() => (isTurnedOff(provider) ? showUnavailable : signIn)(provider)}
            />
          ))}
        </View>
      )}
      {isInSheet && (
        <>
          <EmailSignUpLink pressed={() => signUpByEmail?.()} />
          <LegalConsent asLine isInSheet />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 16, gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
});
