import Calendar from 'lucide-react-native/icons/calendar';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** A date beside its icon. */
export function DateFact({ children }: { children: string }) {
  const { colors } = useThemeStyles();
  return (
    <View style={styles.fact}>
      <Calendar size={14} color={colors.ui2} />
      <AppText size={12} tone="second">
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
