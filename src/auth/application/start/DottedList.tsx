import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface DottedListProps {
  title: TextKey;
  items: TextKey[];
}

/** A heading and its rows, each led by a green dot. */
export function DottedList({ title, items }: DottedListProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={styles.list}>
      <AppText weight="semibold">{translate(title)}:</AppText>
      {items.map((item) => (
        <View key={item} style={styles.row}>
          <View style={[styles.dot, baseStyles.AVAILABLE]} />
          <AppText tone="second" style={styles.text}>
            {translate(item)}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 7 },
  text: { flex: 1 },
});
