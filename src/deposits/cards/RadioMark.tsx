import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** The mark before a choice of which only one holds. */
export function RadioMark({ selected }: { selected: boolean }) {
  const { colors } = useThemeStyles();
  return (
    <View style={[styles.ring, { borderColor: selected ? colors.primary : colors.ui3 }]}>
      {selected && <View style={[styles.dot, { backgroundColor: colors.primary }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
