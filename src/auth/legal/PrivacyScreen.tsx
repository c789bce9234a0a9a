import { LegalText } from './LegalText';
import { privacy } from './privacy';

export default function PrivacyScreen() {
  return <LegalText heading="Interpretation of Our Privacy Policy:" sections={privacy} />;
}
