import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { useThemeStyles } from '@/ui/theme';
import { InputLabel } from './InputLabel';
import type { InputProps } from './inputProps';
import { TextField, type TextFieldHandle } from './TextField';
import { useFocus } from './useFocus';

const FOCUS_DELAY_MS = 500;

/** The field without a `type`, and the one for a dial code, with its country's flag. */
export function PlainInput({
  type,
  value = '',
  placeholder = '',
  changeInput,
  isInvalid = false,
  focuse = false,
  countryCode,
  multiline,
  extraStyle,
  autoFocus,
  keyboardType,
  autoCapitalize,
  editable,
  selectTextOnFocus,
  onSubmitEditing,
  returnKeyType,
  ref,
  onFocus,
  onBlur,
}: InputProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { focused, focusHandlers } = useFocus({ onFocus, onBlur });
  const control = useRef<TextFieldHandle>(null);
  const country = type === 'country';

  useImperativeHandle(ref, () => control.current as TextFieldHandle);

  useEffect(() => {
    if (!focuse) return;
    const timer = setTimeout(() => control.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [focuse]);

  // A long text may fill whatever height its surroundings leave.
  const height = multiline && styles.flexible;

  return (
    <View style={height}>
      {!multiline && <InputLabel text={placeholder} shown={value !== ''} />}
      <View style={height}>
        {country && (
          <View style={[baseStyles.countryInputIcon, styles.flag]}>
            <CountryFlag code={countryCode || 'us'} size={16} />
          </View>
        )}
        <TextField
          ref={control}
          accessibilityLabel={placeholder || undefined}
          value={value}
          onChangeText={changeInput}
          placeholder={placeholder}
          placeholderTextColor={colors.ui2}
          autoFocus={autoFocus}
          keyboardType={keyboardType}
          autoCapitalize={autoCapitalize}
          editable={editable}
          multiline={multiline}
          selectTextOnFocus={selectTextOnFocus}
          onSubmitEditing={onSubmitEditing}
          returnKeyType={returnKeyType}
          invalid={isInvalid}
          {...focusHandlers}
          style={[
            baseStyles.newInput,
            styles.centred,
            isInvalid && baseStyles.invalidInput,
            focused && baseStyles.inputFocus,
            country && styles.afterFlag,
            value !== '' && baseStyles.bgUI8,
            extraStyle,
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  flexible: { flexGrow: 1, flexShrink: 1 },
  centred: { textAlignVertical: 'center' },
  flag: { top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  afterFlag: { paddingStart: 45 },
});
