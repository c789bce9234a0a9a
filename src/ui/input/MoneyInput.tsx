import { useState } from 'react';
import { View } from 'react-native';
import { Billing } from '@/core/billing';
import { useThemeStyles } from '@/ui/theme';
import { amountReader } from './amount';
import { InputLabel } from './InputLabel';
import type { InputProps } from './inputProps';
import { TextField } from './TextField';
import { useFocus } from './useFocus';

export function MoneyInput({
  value = '',
  caption,
  placeholder = 'Amount in USD (minimum $0.01)',
  changeInput,
  isInvalid = false,
  autoFocus,
  extraStyle,
  onSubmitEditing,
  returnKeyType,
  ref,
  onFocus,
  onBlur,
}: InputProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { focused, focusHandlers } = useFocus({ onFocus, onBlur });

  const [read] = useState(amountReader);
  return (
    <View>
      <InputLabel
        text={caption ?? placeholder}
        shown={caption !== undefined || Number(value) > 0}
      />
      <TextField
        ref={ref}
        accessibilityLabel={caption ?? placeholder}
        value={value}
        onChangeText={(text) => changeInput?.(read(text, value))}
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
