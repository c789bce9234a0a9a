import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { labelAndValue } from '@/platform/screen/labelAndValue';
import { Pressable } from '@/ui/button/Pressable';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FieldError } from '@/ui/input/FieldError';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface StepRowProps {
  butName: string;
  /** What is chosen. */
  title?: string;
  invalid?: boolean;
  /** Why the server does not take it. */
  refusal?: string;
  rightIcon?: LucideIcon;
  onPress: () => void;
}

/** One choice of a step: what it is about, what is chosen, and the way to change it. */
export function StepRow({
  butName,
  title,
  refusal,
  invalid = refusal !== undefined,
  rightIcon: Icon = ChevronRight,
  onPress,
}: StepRowProps) {
  const { baseStyles, colors } = useThemeStyles();
  // The star marks required values; screen readers leave it out.
  const name = butName.replace('*', '');
  return (
    <Pressable
      accessibilityRole="button"
      {...labelAndValue(title ? `${name},` : name, title)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        baseStyles.bgUI7,
        baseStyles.borderTopUI6,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.texts}>
        <AppText style={styles.label}>{butName}</AppText>
        {title && (
          <AppText tone={invalid ? 'danger' : 'second'} lines={3}>
            {title}
          </AppText>
        )}
        {refusal && (
          <View style={styles.refusal}>
            <FieldError formInput text={refusal} />
          </View>
        )}
      </View>
      <Icon size={16} strokeWidth={1.5} color={colors.ui2} />
    </Pressable>
  );
}

interface StepTextRowProps {
  butName: string;
  placeholder: string;
  value: string;
  refusal?: string;
  maxLength?: number;
  change: (text: string) => void;
}

/** A choice that the customer puts in words. */
export function StepTextRow({ butName, value, refusal, change, ...input }: StepTextRowProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.input, baseStyles.bgUI7, baseStyles.borderTopUI6]}>
      <CaptionedField
        caption={butName}
        field={{ value, touched: true, valid: !refusal, errors: refusal }}
        {...input}
        autoCapitalize="sentences"
        onChangeText={change}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  // A value that does not fit beside the label stands below it.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  label: { flexGrow: 1 },
  refusal: { width: '100%' },
  input: { paddingVertical: 12, paddingHorizontal: 16 },
});
