import { useEffect } from 'react';
import { Auth } from '@/core/auth';
import { remoteConfig } from '@/platform/remoteConfig';
import { AuthFormComponent } from './AuthFormComponent';

export default function RegisterScreen() {
  useEffect(() => {
    if (remoteConfig.getBoolean('app_cut')) Auth.setRole('applicant');
  }, []);

  return <AuthFormComponent type="register" />;
}
