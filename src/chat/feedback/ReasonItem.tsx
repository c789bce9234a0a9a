import { StyleSheet } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface ReasonItemProps<Item> {
  text: string;
  isSelected: boolean;
  item: Item;
  select: (item: Item) => void;
}

export function ReasonItem<Item>({ text, isSelected, item, select }: ReasonItemProps<Item>) {
  const { baseStyles } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={() => select(item)}
      style={[styles.row, baseStyles.bgUI8, isSelected ? baseStyles.brPrimary : styles.plain]}
    >
      <AppText style={styles.text}>{text}</AppText>
      <Checkbox boxType="square" disabled isSelected={isSelected} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  plain: { borderColor: 'transparent' },
  text: { flex: 1 },
});
