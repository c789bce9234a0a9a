import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { InputLabel } from './InputLabel';
import type { InputProps } from './inputProps';
import { TextField } from './TextField';
import { useFocus } from './useFocus';

interface IconFieldProps extends Pick<
  InputProps,
  | 'value'
  | 'caption'
  | 'changeInput'
  | 'isInvalid'
  | 'signUp'
  | 'ref'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'returnKeyType'
> {
  label: string;
  icon: LucideIcon;
  iconSize?: number;
  iconStroke?: number;
  iconColor: string;
  /** Settings of the text control that belong to one kind of field. */
  control: TextInputProps;
  /** What stands at the end of the field. */
  end?: ReactNode;
}

/** A labelled field with an icon at its start. */
export function IconField({
  value = '',
  caption,
  changeInput,
  isInvalid = false,
  signUp = false,
  ref,
  onFocus,
  onBlur,
  onSubmitEditing,
  returnKeyType,
  label,
  icon: Icon,
  iconSize = 20,
  iconStroke = 2,
  iconColor,
  control,
  end,
}: IconFieldProps) {
  const { baseStyles } = useThemeStyles();
  const { focused, focusHandlers } = useFocus({ onFocus, onBlur });
  return (
    <View>
      <InputLabel text={caption ?? label} shown={caption !== undefined || value !== ''} />
      <View>
        <View style={[baseStyles.InputImgStart, styles.icon]}>
          <Icon size={iconSize} strokeWidth={iconStroke} color={iconColor} />
        </View>
        <TextField
          ref={ref}
          accessibilityLabel={label}
          value={value}
          onChangeText={changeInput}
          onSubmitEditing={onSubmitEditing}
          returnKeyType={returnKeyType}
          submitBehavior={returnKeyType === 'next' ? 'submit' : undefined}
          // A password that is shown must stay as it was typed.
          autoCorrect={false}
          spellCheck={false}
          invalid={isInvalid}
          {...control}
          {...focusHandlers}
          style={[
            baseStyles.newInput,
            baseStyles.newInputImg,
            signUp && styles.signUp,
            focused && baseStyles.inputFocus,
            isInvalid && baseStyles.invalidInput,
            end !== undefined && styles.beforeEnd,
          ]}
        />
        {end}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: {
    top: 0,
    bottom: 0,
    width: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  beforeEnd: { paddingEnd: 40 },
  signUp: {
    color: themeColors.lightUI1,
    backgroundColor: themeColors.lightUI6,
    borderColor: themeColors.lightUI5,
  },
});
