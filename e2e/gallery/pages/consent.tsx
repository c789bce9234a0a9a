import { LegalConsent } from '@/auth/consent/LegalConsent';
import { Sample } from '../Sample';

export function Consent() {
  return (
    <>
      <Sample title="Signing in">
        <LegalConsent asLine type="login" />
      </Sample>
      <Sample title="Signing up">
        <LegalConsent asLine />
      </Sample>
      <Sample title="Paying">
        <LegalConsent />
      </Sample>
    </>
  );
}
