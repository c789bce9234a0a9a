import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import ListFilter from 'lucide-react-native/icons/list-filter';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';
import { ListButton } from './ListButton';

interface SortBtnsTransactionsProps {
  pressSort: () => void;
  pressFilter: () => void;
  /** Above a writer's reviews, which bring a background of their own. */
  reviews?: boolean;
  availableFilterCount?: number;
  sortUsed?: boolean;
}

/** The Sort and Filter buttons above the transactions and above a writer's reviews. */
export function SortAndFilterButtons({
  pressSort,
  pressFilter,
  reviews = false,
  availableFilterCount,
  sortUsed = false,
}: SortBtnsTransactionsProps) {
  const { baseStyles } = useThemeStyles();
  const button = [baseStyles.btnSortTransactions, baseStyles.brUI5, styles.button];
  return (
    <View style={[baseStyles.borderTopUI6, !reviews && baseStyles.bgUI9, styles.row]}>
      <ListButton
        icon={ArrowDownUp}
        iconSize={16}
        label={translate('ORDERS.SORT')}
        iconUsed={sortUsed}
        labelUsed={sortUsed}
        pressed={pressSort}
        style={button}
      />
      <ListButton
        icon={ListFilter}
        iconSize={16}
        label={translate('ORDERS.FILTER')}
        count={availableFilterCount}
        pressed={pressFilter}
        style={button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  button: { marginHorizontal: 0, borderWidth: 1 },
});
