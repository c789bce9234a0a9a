import { RowButton } from '@/ui/button/RowButton';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface AnswerRowProps {
  text: string;
  press: () => void;
}

/** An answer of the questionnaire. */
export function AnswerRow({ text, press }: AnswerRowProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <RowButton role="button" onPress={press} style={baseStyles.questionarySelect}>
      <AppText tone="second">{text}</AppText>
    </RowButton>
  );
}
