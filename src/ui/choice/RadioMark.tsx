import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

interface RadioMarkProps {
  selected: boolean;
  /** How thick the ring is. */
  line?: number;
}

/** The mark of a radio button. */
export function RadioMark({ selected, line = 1 }: RadioMarkProps) {
  const { colors } = useThemeStyles();
  const ring = { borderWidth: line, borderColor: selected ? colors.primary : colors.ui3 };
  return (
    <View style={[styles.ring, ring]}>
      {selected && <View style={[styles.dot, { backgroundColor: colors.primary }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
