import { StyleSheet, View } from 'react-native';
import type { ReviewRate } from '@/core/records/writer';
import { RowButton } from '@/ui/button/RowButton';
import { RightControl } from '@/ui/filters/RightControl';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface RateRow extends ReviewRate {
  selected: boolean;
}

interface RatesFilterItemProps {
  item: RateRow;
  pressed: (item: RateRow) => void;
}

/** One mark, with how often it was given. */
export function RatesFilterItem({ item, pressed }: RatesFilterItemProps) {
  const { baseStyles } = useThemeStyles();
  const { title, percentage, qty, selected } = item;
  return (
    <RowButton
      role="radio"
      checked={selected}
      onPress={() => pressed(item)}
      style={[baseStyles.sortItem, styles.row, selected && baseStyles.brUIPrimary]}
    >
      <AppText tone={qty > 0 ? 'main' : 'faint'} style={styles.title}>
        {title}
      </AppText>
      <View style={[styles.track, baseStyles.bgUI6]}>
        <View style={[baseStyles.rateLinePercent, styles.line, { width: `${percentage}%` }]} />
      </View>
      <AppText tone={qty > 0 ? 'main' : 'faint'} style={styles.count}>
        {qty}
      </AppText>
      <RightControl type="default" selected={selected} />
    </RowButton>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  title: { minWidth: 52 },
  track: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden' },
  line: { borderRadius: 4 },
  count: { minWidth: 28, textAlign: 'right' },
});
