import { useEffect } from 'react';
import { Auth } from '@/core/auth';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { AuthFormComponent } from './AuthFormComponent';

export default function RegisterScreen() {
  const isAppCut = useRemoteSwitch('app_cut');

  useEffect(() => {
    if (isAppCut) Auth.setRole('applicant');
  }, [isAppCut]);

  return <AuthFormComponent type="register" />;
}
