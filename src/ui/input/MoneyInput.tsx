import { View } from 'react-native';
import { Billing } from '@/core/billing';
import { useThemeStyles } from '@/ui/theme';
import { InputLabel } from './InputLabel';
import type { InputProps } from './inputProps';
import { fitMask, readAmount } from './mask';
import { TextField } from './TextField';
import { useFocus } from './useFocus';

export function MoneyInput({
  value = '',
  placeholder = 'Amount in USD (minimum $0.01)',
  changeInput,
  isInvalid = false,
  topOffset,
  autoFocus,
  extraStyle,
  onSubmitEditing,
  returnKeyType,
}: InputProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { focused, focusHandlers } = useFocus();
  return (
    <View>
      <InputLabel text={placeholder} shown={Number(value) > 0} topOffset={topOffset} />
      <TextField
        accessibilityLabel={placeholder}
        value={value}
        onChangeText={(text) => changeInput?.(fitMask(readAmount(text), Billing.amountInputMask))}
        placeholder={placeholder}
        placeholderTextColor={colors.ui2}
        keyboardType={Billing.amountKeyboardType}
        autoFocus={autoFocus}
        onSubmitEditing={onSubmitEditing}
        returnKeyType={returnKeyType}
        invalid={isInvalid}
        {...focusHandlers}
        style={[
          baseStyles.newInput,
          isInvalid && baseStyles.invalidInput,
          focused && baseStyles.inputFocus,
          extraStyle,
        ]}
      />
    </View>
  );
}
