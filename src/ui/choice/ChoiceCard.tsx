import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowButton } from '@/ui/button/RowButton';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface ChoiceCardProps<Item> {
  item: Item;
  select: (item: Item) => void;
  isSelected?: boolean;
  /** A card with a radio mark, as in sheets; else a row of a page, ticked when it is chosen. */
  hasRadioMark?: boolean;
  /** Several can be chosen. */
  isOneOfMany?: boolean;
  /** Stands before the title. */
  picture?: ReactNode;
}

/** One of the entries that can be chosen, with its explanation where it has one. */
export function ChoiceCard<Item extends { title: string; text?: string }>({
  item,
  select,
  isSelected = false,
  hasRadioMark = false,
  isOneOfMany = false,
  picture,
}: ChoiceCardProps<Item>) {
  const { baseStyles } = useThemeStyles();
  return (
    <RowButton
      role={isOneOfMany ? 'checkbox' : 'radio'}
      checked={isSelected}
      onPress={() => select(item)}
      style={[
        baseStyles.simpleSelectCardContainer,
        styles.row,
        hasRadioMark && [baseStyles.selectorCard, styles.card],
        baseStyles.bgUI8,
        hasRadioMark && isSelected && baseStyles.brUIPrimary,
      ]}
    >
      {picture}
      <View style={styles.texts}>
        <AppText>{item.title}</AppText>
        {Boolean(item.text) && (
          <AppText size={12} tone="second">
            {item.text}
          </AppText>
        )}
      </View>
      {(hasRadioMark || isSelected) && (
        <View style={styles.mark} aria-hidden>
          <Checkbox radioBtn={hasRadioMark} iconFillColorSame isSelected={isSelected} disabled />
        </View>
      )}
    </RowButton>
  );
}

const styles = StyleSheet.create({
  // The row keeps its height when the mark appears.
  row: { minHeight: 48, gap: 12 },
  card: {
    marginHorizontal: 16,
    marginBottom: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 2 },
  mark: { pointerEvents: 'none' },
});
