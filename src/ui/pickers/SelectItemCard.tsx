import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { CheckCircleIcon, PlusMarkIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SelectItemCardProps<Item> {
  text: string;
  isSelected: boolean;
  /** An invited one is marked and cannot be chosen again. */
  item: Item & { id?: number | string; invited?: boolean };
  select: (item: Item) => void;
  /** "full-list": a plain row of a list that fills the screen. */
  type?: string;
  /** Compact form: shows the item's id before the text. */
  withId?: boolean;
  /** Stands before the text. */
  picture?: ReactNode;
}

/** A row that can be chosen. */
export function SelectItemCard<Item>({
  text,
  isSelected,
  item,
  select,
  type,
  withId = false,
  picture,
}: SelectItemCardProps<Item>) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const fullList = type === 'full-list';
  const invited = item.invited === true;
  const marked = isSelected || (invited && !fullList);
  const face = fullList && marked ? txtStyles.fs14SemiBold : txtStyles.fs14Regular;
  const shape = fullList
    ? [baseStyles.fullListCard, styles.fullList]
    : [
        baseStyles.selectItemCard,
        styles.compact,
        { borderColor: marked ? colors.success : colors.ui6 },
        invited && styles.invited,
      ];

  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={marked}
      disabled={invited}
      onPress={() => select(item)}
      style={({ pressed }) => [styles.row, shape, pressed && baseStyles.bgUI8]}
    >
      {picture}
      <Text style={[styles.text, face, txtStyles.txtUI1]}>
        {withId && !fullList && (
          <AppText weight="semibold" tone="inherit">
            {item.id}{' '}
          </AppText>
        )}
        {text}
      </Text>
      {marked && <CheckCircleIcon size={fullList ? 16 : 14} color={colors.success} />}
      {!marked && !fullList && <PlusMarkIcon size={14} color={colors.ui4} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  fullList: { borderTopWidth: 1, paddingHorizontal: 16 },
  // As high as its text, however many lines that takes.
  compact: { borderWidth: 2, borderRadius: 12, flexBasis: 'auto', flexShrink: 0 },
  invited: { opacity: 0.6 },
  text: { flex: 1 },
});
