import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import ListFilter from 'lucide-react-native/icons/list-filter';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { ListButton } from './ListButton';

interface SortAndFilterBarProps {
  /** Lists that cannot be sorted, or filtered, have no button for it. */
  sortPressed?: () => void;
  filterPressed?: () => void;
  /** What the sort in force is called. */
  sortTitle?: string;
  /** The sort in force is not the one that the list starts with. */
  sortUsed?: boolean;
  filterUsed?: boolean;
  /** How many filter values are applied; false for no number. */
  availableFilterCount?: number | false;
}

/** The row above a list with the buttons that open its sort and filter sheets. */
export function SortAndFilterBar({
  sortPressed,
  filterPressed,
  sortTitle = '',
  sortUsed = false,
  filterUsed = false,
  availableFilterCount,
}: SortAndFilterBarProps) {
  const count = filterUsed && availableFilterCount === 0 ? 1 : availableFilterCount;

  return (
    <View style={styles.row}>
      {sortPressed && (
        <ListButton
          icon={ArrowDownUp}
          iconSize={16}
          label={filterPressed ? translate('ORDERS.SORT') : `Sort by: ${sortTitle}`}
          iconUsed={sortUsed && filterPressed !== undefined}
          labelUsed={sortUsed}
          pressed={sortPressed}
        />
      )}
      {filterPressed && (
        <ListButton
          icon={ListFilter}
          label={translate('ORDERS.FILTER')}
          count={count || 0}
          pressed={filterPressed}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
});
