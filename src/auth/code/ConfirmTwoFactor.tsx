import { useRoute } from '@react-navigation/native';
import type { Routes } from '@/core/navigation';
import { EnableTwoFactor } from './EnableTwoFactor';
import { SignInTwoFactor } from './SignInTwoFactor';

/** Asks for a one-time code, to sign in or to take a new authenticator app into use. */
export default function ConfirmTwoFactor() {
  const params = useRoute().params as Routes['ConfirmLoginTwoFactor' | 'ConfirmTwoFactor'];
  return 'secret_key' in params ? <EnableTwoFactor {...params} /> : <SignInTwoFactor {...params} />;
}
