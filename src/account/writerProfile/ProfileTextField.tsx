import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { Pressable } from '@/ui/button/Pressable';
import { Input } from '@/ui/input/Input';
import { useThemeStyles } from '@/ui/theme';
import { canSave, lengthOf, type ProfileText } from './profileFields';

/** The whole of a long text shows in its editor. */
const PREVIEW_LINES = 6;

interface ProfileTextFieldProps {
  field: ProfileText;
  value: string;
  touched: boolean;
  isUnsaved: boolean;
  /** Only applicants choose the nickname, which is written in place. */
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
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { title, placeholder, multiline, min, max } = field;
  const length = lengthOf(value);
  const isTooShort = touched && !canSave(field, value);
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
      <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>{title}</Text>
      <Text
        numberOfLines={PREVIEW_LINES}
        style={[txtStyles.fs16Regular, value ? txtStyles.txtUI1 : txtStyles.txtUI3]}
      >
        {value || placeholder}
      </Text>
    </>
  );

  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      {multiline && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${title} ${value}`}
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
          topOffset={false}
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
          <Text accessibilityRole="alert" style={[txtStyles.fs12Regular, txtStyles.txtRed]}>
            {problem}
          </Text>
          {length > 0 && (
            <Text
              style={[txtStyles.fs12Regular, length > max ? txtStyles.txtRed : txtStyles.txtUI3]}
            >
              {length} / {max}
            </Text>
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
  foot: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
