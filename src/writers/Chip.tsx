import { StyleSheet, Text, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** A pill with one thing that a writer knows. */
export function Chip({ title }: { title: string }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[styles.pill, baseStyles.bgUI8, baseStyles.brUI6]}>
      <Text style={[txtStyles.fs12Regular, txtStyles.txtUI1]}>{title}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingVertical: 2, paddingHorizontal: 10, borderRadius: 100, borderWidth: 1 },
});
