import type { ComponentType, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { SheetTextInput } from '@/platform/touch/textInput';
import { useSheetAround } from '@/ui/sheet/sheetContext';
import { useThemeStyles } from '@/ui/theme';

export type TextFieldHandle = Pick<TextInput, 'focus' | 'blur' | 'clear'>;

interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextFieldHandle>;
  invalid?: boolean;
}

/** The bare text control. Inside a bottom sheet it makes the sheet leave room for the keyboard. */
export function TextField({ invalid, style, ...props }: TextFieldProps) {
  const { colors } = useThemeStyles();
  const inSheet = useSheetAround() !== null;
  const Control = (inSheet ? SheetTextInput : TextInput) as ComponentType<TextFieldProps>;
  return (
    <Control
      allowFontScaling={false}
      aria-invalid={invalid}
      style={[styles.plain, { color: colors.ui1 }, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  // A browser's own focus ring would double the field's border.
  plain: { outlineWidth: 0, outlineStyle: 'solid' },
});
