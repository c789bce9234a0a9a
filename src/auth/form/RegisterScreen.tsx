import { useEffect } from 'react';
import { Auth } from '@/core/auth';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { EmailForm } from './EmailForm';

export default function RegisterScreen() {
  const isAppCut = useRemoteSwitch('app_cut');

  useEffect(() => {
    if (isAppCut) Auth.setRole('applicant');
  }, [isAppCut]);

  return <EmailForm type="register" />;
}
