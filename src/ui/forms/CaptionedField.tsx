import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { FieldError } from '@/ui/input/FieldError';
import { TextField } from '@/ui/input/TextField';
import { useFocus } from '@/ui/input/useFocus';
import { useThemeStyles } from '@/ui/theme';
import { FieldCaption } from './FieldCaption';
import type { Field } from './useStepForm';

interface CaptionedFieldProps extends Omit<TextInputProps, 'style' | 'value'> {
  caption: string;
  field?: Field;
  /** Shown when the text fails its checks. */
  advice?: string;
  icon?: LucideIcon;
  /** Stands before the text. */
  before?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A text of a form under its caption. */
export function CaptionedField({
  caption,
  field,
  advice,
  icon: Icon,
  before,
  style,
  ...control
}: CaptionedFieldProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { focused, focusHandlers } = useFocus(control);
  if (!field) return null;
  const { value, touched, valid, errors } = field;
  const isInvalid = touched && !valid;
  // No advice while the text is being typed, or when only the server refuses it.
  const error = errors ?? (!focused && value && advice);
  return (
    <View style={style}>
      <FieldCaption text={caption} isInvalid={isInvalid} />
      <View style={styles.row}>
        {before}
        <View style={styles.control}>
          {Icon && (
            <View style={styles.icon}>
              <Icon size={20} strokeWidth={1.5} color={colors.ui2} />
            </View>
          )}
          <TextField
            accessibilityLabel={caption.replace(/^\*|:$/g, '')}
            value={value}
            placeholderTextColor={colors.ui3}
            autoCapitalize="none"
            autoCorrect={false}
            invalid={isInvalid}
            {...control}
            {...focusHandlers}
            style={[
              baseStyles.newInput,
              value !== '' && baseStyles.bgUI8,
              styles.input,
              Icon && styles.afterIcon,
              focused && baseStyles.inputFocus,
              isInvalid && baseStyles.invalidInput,
            ]}
          />
        </View>
      </View>
      {isInvalid && typeof error === 'string' && error !== '' && (
        <FieldError formInput text={error} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  control: { flex: 1 },
  input: { marginStart: 0, marginEnd: 0 },
  afterIcon: { paddingStart: 42 },
  icon: {
    position: 'absolute',
    start: 12,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
