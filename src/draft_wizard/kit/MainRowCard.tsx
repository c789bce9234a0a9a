import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface MainRowCardProps {
  butName: string;
  /** What is chosen. */
  title?: string;
  invalid?: boolean;
  rightIcon?: LucideIcon;
  onPress: () => void;
}

/** One choice of a step: what it is about, what is chosen, and the way to change it. */
export function MainRowCard({
  butName,
  title,
  invalid = false,
  rightIcon: Icon = ChevronRight,
  onPress,
}: MainRowCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  // The star marks what is needed; nobody wants to hear it.
  const name = butName.replace('*', '');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title ? `${name}, ${title}` : name}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        baseStyles.bgUI7,
        baseStyles.borderTopUI6,
        pressed && styles.pressed,
      ]}
    >
      <AppText style={styles.label}>{butName}</AppText>
      <View style={styles.value}>
        <AppText tone={invalid ? 'danger' : 'second'} lines={1} style={styles.title}>
          {title}
        </AppText>
        <View style={styles.icon}>
          <Icon size={16} strokeWidth={1.5} color={colors.ui2} />
        </View>
      </View>
    </Pressable>
  );
}

interface MainRowInputProps {
  butName: string;
  placeholder: string;
  value: string;
  change: (text: string) => void;
}

/** A choice that the customer puts in words. */
export function MainRowInput({ butName, placeholder, value, change }: MainRowInputProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.input, baseStyles.bgUI7, baseStyles.borderTopUI6]}>
      <CaptionedField
        caption={butName}
        field={{ value, touched: false, valid: true }}
        placeholder={placeholder}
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
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  label: { flexGrow: 1, maxWidth: '55%' },
  value: {
    minWidth: 0,
    flexShrink: 1,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  title: { flexShrink: 1, minWidth: 0 },
  icon: { flexShrink: 0 },
  input: { paddingVertical: 12, paddingHorizontal: 16 },
});
