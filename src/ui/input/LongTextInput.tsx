import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { setInert } from '@/platform/screen/inert';
import { labelAndValue } from '@/platform/screen/labelAndValue';
import { tapProps } from '@/platform/touch/textInput';
import { Pressable } from '@/ui/button/Pressable';
import { SvgIcon, svgList } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';
import type { InputProps } from './inputProps';
import { TextField } from './TextField';
import { useFocus } from './useFocus';

/** Keeps focus and screen readers out of the field: the button around it has its text. */
function makeInert(field: View | null) {
  if (field) setInert(field, true);
}

/** A multi-line field whose press or expand button opens the caller's full-screen editor. */
export function LongTextInput({
  type,
  value = '',
  placeholder,
  changeInput,
  isInvalid = false,
  autoFocus,
  keyboardType,
  autoCapitalize,
  multiOpen,
  multiOpenFlag = false,
  newComment = false,
  sizeChange,
  ref,
  onFocus,
  onBlur,
}: InputProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { focused, focusHandlers } = useFocus({ onFocus, onBlur });

  const comment = type === 'comment';
  const onlyOpens = comment && multiOpenFlag;
  const shape = comment
    ? [
        newComment && multiOpenFlag
          ? baseStyles.newFormInstruction
          : [baseStyles.newInput, baseStyles.mt16],
        baseStyles.commentMainInput,
      ]
    : [baseStyles.newInput, baseStyles.multiInput];

  const control = (
    <TextField
      ref={ref}
      accessibilityLabel={placeholder}
      value={value}
      onChangeText={changeInput}
      placeholder={placeholder}
      placeholderTextColor={colors.ui2}
      multiline
      editable={!onlyOpens && !isIOS}
      autoFocus={autoFocus}
      keyboardType={keyboardType}
      autoCapitalize={autoCapitalize}
      onContentSizeChange={comment ? sizeChange : undefined}
      {...tapProps(onlyOpens ? undefined : multiOpen)}
      invalid={isInvalid}
      {...focusHandlers}
      style={[
        shape,
        styles.fromTop,
        focused && baseStyles.inputFocus,
        isInvalid && baseStyles.invalidInput,
      ]}
    />
  );

  return (
    <View>
      {onlyOpens ? (
        <Pressable
          accessibilityRole="button"
          {...labelAndValue(placeholder ?? '', value)}
          onPress={multiOpen}
        >
          <View ref={makeInert} style={styles.inert}>
            {control}
          </View>
        </Pressable>
      ) : (
        control
      )}
      {!(comment && newComment) && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Open the editor"
          hitSlop={12}
          onPress={multiOpen}
          style={[
            baseStyles.InputImgMulti,
            baseStyles.badge,
            baseStyles.badgeh24,
            baseStyles.badgeUI8,
          ]}
        >
          <SvgIcon url={svgList.arrowsalt} color={colors.ui2} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fromTop: { textAlignVertical: 'top' },
  inert: { pointerEvents: 'none' },
});
