import { StyleSheet, View } from 'react-native';
import { RowButton } from '@/ui/button/RowButton';
import { CustomCheckbox } from '@/ui/checkbox/CustomCheckbox';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SimpleSelectCardProps<Item> {
  item: Item;
  select: (item: Item) => void;
  isSelected?: boolean;
  /** The look of the order form: a card with a radio mark. */
  newForm?: boolean;
}

/** A row of a list from which one entry is picked. */
export function SimpleSelectCard<Item extends { title: string }>({
  item,
  select,
  isSelected = false,
  newForm = false,
}: SimpleSelectCardProps<Item>) {
  const { baseStyles } = useThemeStyles();
  return (
    <RowButton
      role="radio"
      checked={isSelected}
      onPress={() => select(item)}
      style={[
        baseStyles.simpleSelectCardContainer,
        newForm && [baseStyles.selectorCard, styles.card],
        baseStyles.bgUI8,
        newForm && isSelected && baseStyles.brUIPrimary,
      ]}
    >
      <AppText style={styles.title}>{item.title}</AppText>
      {(newForm || isSelected) && (
        <View style={styles.mark} aria-hidden>
          <CustomCheckbox radioBtn={newForm} iconFillColorSame isSelected={isSelected} disabled />
        </View>
      )}
    </RowButton>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  title: { flex: 1 },
  mark: { marginStart: 12, pointerEvents: 'none' },
});
