import { Text, type TextStyle } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { type LegalDocument, legalTitle } from './legalDocuments';

interface DocumentNameProps {
  document: LegalDocument;
  face?: TextStyle;
}

/** A document within a sentence; a press on any part of the sentence offers them all. */
export function DocumentName({ document, face }: DocumentNameProps) {
  const { txtStyles } = useThemeStyles();
  return (
    <Text style={[face, txtStyles.txtPrimary, txtStyles.txtUnderlineLink]}>
      {legalTitle(document)}
    </Text>
  );
}
