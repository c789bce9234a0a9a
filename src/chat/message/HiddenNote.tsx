import EyeClosed from 'lucide-react-native/icons/eye-closed';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Says that a moderator has taken a message out of sight. */
export function HiddenNote() {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={[styles.note, baseStyles.bgUI8]}>
      <EyeClosed size={16} strokeWidth={1.5} color={colors.ui2} style={styles.icon} />
      <AppText size={12} tone="second" style={styles.text}>
        Message was hidden, awaiting review
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 4,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  // Browsers would shrink it beside a long text.
  icon: { flexShrink: 0 },
  text: { flexShrink: 1 },
});
