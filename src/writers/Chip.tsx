import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** A pill with one thing that a writer knows. */
export function Chip({ title }: { title: string }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.pill, baseStyles.bgUI8, baseStyles.brUI6]}>
      <AppText size={12}>{title}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { paddingVertical: 2, paddingHorizontal: 10, borderRadius: 100, borderWidth: 1 },
});
