import { AppText } from '@/ui/text/AppText';
import type { TextTone } from '@/ui/text/textLook';

interface FactProps {
  /** Stands before the value and says what it is. */
  label: string;
  value: string | number;
  tone?: TextTone;
  /** Ends the sentence. */
  rest?: string;
}

/** A line with a bold value. */
export function Fact({ label, value, tone = 'inherit', rest }: FactProps) {
  return (
    <AppText>
      {label}{' '}
      <AppText weight="semibold" tone={tone}>
        {value}
      </AppText>
      {rest}
    </AppText>
  );
}
