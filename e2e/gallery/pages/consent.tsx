import { PrivacyLinksComponent } from '@/auth/consent/PrivacyLinksComponent';
import { Sample } from '../Sample';

export function Consent() {
  return (
    <>
      <Sample title="Signing in">
        <PrivacyLinksComponent signUp type="login" />
      </Sample>
      <Sample title="Signing up">
        <PrivacyLinksComponent signUp />
      </Sample>
      <Sample title="Paying">
        <PrivacyLinksComponent />
      </Sample>
    </>
  );
}
