import { useRef } from 'react';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { type LockedAccountHandle, LockedAccountSheet } from '../LockedAccountSheet';
import { AuthCard } from './AuthCard';
import { AuthPage } from './AuthPage';
import { type AuthFormType, useAuthForm } from './useAuthForm';

/** Signing in or up with an e-mail address and a password. */
export function EmailForm({ type }: { type: AuthFormType }) {
  const lockedSheet = useRef<LockedAccountHandle>(null);
  const form = useAuthForm(type, (failure) => lockedSheet.current?.present(failure));
  return (
    <>
      <AuthPage>
        <AuthCard type={type} form={form} lockedSheet={lockedSheet} />
      </AuthPage>
      {form.captcha}
      <LoadingOverlay quiet shown={form.isBusy} />
      <LockedAccountSheet ref={lockedSheet} />
    </>
  );
}
