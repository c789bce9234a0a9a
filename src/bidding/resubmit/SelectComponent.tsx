import Calendar from 'lucide-react-native/icons/calendar';
import { StyleSheet, View } from 'react-native';
import { labelAndValue } from '@/platform/screen/labelAndValue';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SelectComponentProps {
  label: string;
  title?: string;
  optional?: boolean;
  openModal: () => void;
}

/** A date that is picked in a sheet of its own. */
export function SelectComponent({ label, title, optional, openModal }: SelectComponentProps) {
  const { baseStyles, colors } = useThemeStyles();
  const shown = title || (optional ? 'Optional' : 'Required');
  return (
    <Pressable
      accessibilityRole="button"
      {...labelAndValue(`${label}:`, shown)}
      onPress={openModal}
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
    >
      <AppText tone="second">{label}:</AppText>
      <View style={[styles.box, baseStyles.bgUI8, baseStyles.brUI5]}>
        <AppText size={16} tone={title ? 'main' : 'second'} style={styles.title}>
          {shown}
        </AppText>
        <Calendar size={20} strokeWidth={1.5} color={colors.ui2} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  pressed: { opacity: 0.6 },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  title: { flex: 1 },
});
