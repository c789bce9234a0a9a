import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { labelAndValue } from '@/platform/screen/labelAndValue';
import { Pressable } from '@/ui/button/Pressable';
import { Input } from '@/ui/input/Input';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { isLongEnough, lengthOf, type ProfileText } from './profileFields';

/** How many lines of a long text the field shows; the editor shows all of it. */
const PREVIEW_LINES = 6;

interface ProfileTextFieldProps {
  field: ProfileText;
  value: string;
  touched: boolean;
  isUnsaved: boolean;
  /** The nickname is edited in place, and only applicants can change it. */
  editable: boolean;
  change: (text: string) => void;
}

/** A text of the profile, with what is wrong with its length. */
export function ProfileTextField({
  field,
  value,
  touched,
  isUnsaved,
  editable,
  change,
}: ProfileTextFieldProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { title, placeholder, multiline, min, max } = field;
  const length = lengthOf(value);
  const isTooShort = touched && !isLongEnough(field, value);
  const problem = isTooShort
    ? `Is to short (at least ${min} characters)`
    : isUnsaved && 'Not saved';

  const openEditor = () =>
    navigate('BigInput', {
      input: { ...field, value },
      onInputChange: (_field, text) => change(text),
    });

  const text = (
    <>
      <AppText size={12} tone="second">
        {title}
      </AppText>
      <AppText size={16} tone={value ? 'main' : 'second'} lines={PREVIEW_LINES}>
        {value || placeholder}
      </AppText>
    </>
  );

  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      {multiline && (
        <Pressable
          accessibilityRole="button"
          {...labelAndValue(title, value)}
          onPress={openEditor}
          style={({ pressed }) => [styles.about, pressed && styles.pressed]}
        >
          <View style={styles.texts}>{text}</View>
          <ChevronRight size={20} strokeWidth={1.5} color={colors.ui3} />
        </Pressable>
      )}
      {!multiline && !editable && text}
      {!multiline && editable && (
        <Input
          formInput
          value={value}
          placeholder={placeholder}
          changeInput={change}
          isInvalid={Boolean(problem)}
          keyboardType="default"
          autoCapitalize="none"
        />
      )}
      {(problem || length > 0) && (
        <View style={styles.foot}>
          <AppText size={12} tone="danger" accessibilityRole="alert" style={styles.problem}>
            {problem}
          </AppText>
          {length > 0 && (
            <AppText size={12} tone={length > max ? 'danger' : 'second'}>
              {length} / {max}
            </AppText>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12, paddingHorizontal: 16, gap: 4, borderRadius: 12 },
  about: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 4 },
  problem: { flex: 1 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
