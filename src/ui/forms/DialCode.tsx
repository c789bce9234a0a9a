import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** The dial code before a phone number, which is picked from a list. */
export function DialCode({ code, open }: { code: string; open: () => void }) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Dial code ${code}`}
      onPress={open}
      style={[baseStyles.newInput, baseStyles.bgUI8, styles.dialCode]}
    >
      <AppText size={16}>{code}</AppText>
      <ChevronDown size={16} strokeWidth={1.5} color={colors.ui2} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dialCode: { flexDirection: 'row', alignItems: 'center', gap: 4, marginStart: 0, marginEnd: 0 },
});
