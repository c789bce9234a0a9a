import { StyleSheet, View } from 'react-native';
import { RowButton } from '@/ui/button/RowButton';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SimpleSelectItemCardProps<Item> {
  text: string;
  isSelected: boolean;
  item: Item;
  select: (item: Item) => void;
}

/** One of several choices: a card with a radio mark and, where there is one, an explanation. */
export function SimpleSelectItemCard<Item extends { text?: string }>({
  text,
  isSelected,
  item,
  select,
}: SimpleSelectItemCardProps<Item>) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <RowButton
      role="radio"
      checked={isSelected}
      onPress={() => select(item)}
      style={[
        styles.card,
        baseStyles.bgUI7,
        { borderColor: isSelected ? colors.primary : colors.ui6 },
      ]}
    >
      <View
        aria-hidden
        style={[styles.ring, { borderColor: isSelected ? colors.primary : colors.ui4 }]}
      >
        {isSelected && <View style={[styles.dot, { backgroundColor: colors.primary }]} />}
      </View>
      <View style={styles.texts}>
        <AppText weight={isSelected ? 'semibold' : 'regular'}>{text}</AppText>
        {Boolean(item.text) && (
          <AppText size={12} tone="second">
            {item.text}
          </AppText>
        )}
      </View>
    </RowButton>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  ring: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
});
