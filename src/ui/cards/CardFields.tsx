import CreditCard from 'lucide-react-native/icons/credit-card';
import type { StyleProp, ViewStyle } from 'react-native';
import { translate } from '@/core/texts';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import type { Field } from '@/ui/forms/useStepForm';
import { fitMask } from '@/ui/input/mask';
import { fitExpiry } from './expiry';

interface CardFieldProps {
  field?: Field;
  onChangeText: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Describes the names that the check `isCardName` accepts. */
export const NAME_ADVICE =
  'First and last name in Latin letters, without hyphens, apostrophes and accents';

const NUMBER_MASKS = {
  16: '[9999] [9999] [9999] [9999]',
  /** The longest card numbers. */
  19: '[9999] [9999] [9999] [9999] [999]',
};

export function CardNumberField({
  field,
  onChangeText,
  digits = 19,
}: CardFieldProps & { digits?: keyof typeof NUMBER_MASKS }) {
  return (
    <CaptionedField
      caption="Card number:"
      field={field}
      onChangeText={(text) => onChangeText(fitMask(text, NUMBER_MASKS[digits]))}
      advice="Check the card number"
      icon={CreditCard}
      placeholder="---- ----- ---- ----"
      keyboardType="number-pad"
      autoComplete="cc-number"
      textContentType="creditCardNumber"
    />
  );
}

export function CardDateField({ field, onChangeText, style }: CardFieldProps) {
  return (
    <CaptionedField
      caption="Exp. date:"
      field={field}
      onChangeText={(text) => onChangeText(fitExpiry(text))}
      advice="Check the date"
      placeholder="MM/YY"
      keyboardType="numeric"
      autoComplete="cc-exp"
      style={style}
    />
  );
}

export function CardHolderField({
  field,
  onChangeText,
  style,
  placeholder = translate('DEPOSIT.CARDHOLDER_NAME'),
}: CardFieldProps & { placeholder?: string }) {
  return (
    <CaptionedField
      caption="Cardholder name:"
      field={field}
      onChangeText={onChangeText}
      advice={NAME_ADVICE}
      placeholder={placeholder}
      autoComplete="cc-name"
      style={style}
    />
  );
}
