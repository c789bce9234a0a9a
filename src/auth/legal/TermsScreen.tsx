import { LegalText } from './LegalText';
import { terms } from './terms';

export default function TermsScreen() {
  return <LegalText heading="Interpretation of Our Terms:" sections={terms} />;
}
