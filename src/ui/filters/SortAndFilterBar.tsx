import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import ListFilter from 'lucide-react-native/icons/list-filter';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { translate } from '@/core/texts';
import { ListButton } from './ListButton';
import { sortTable, type SortValue } from './sortTables';

const customer = {
  sorted: ['opened', 'draft', 'closed', 'invite_writers', 'bidding_list', 'bidding_invite_list'],
  filtered: ['invite_writers'],
};
const writer = {
  sorted: ['available', 'in_progress', 'completed', 'canceled'],
  filtered: ['available', 'bidding'],
};

interface SortBtnComponentProps {
  /** The list's key in the sort tables. */
  status: string;
  sortPressed?: () => void;
  filterPressed?: () => void;
  /** The sort value in force. */
  defaultSort?: SortValue | null;
  /** The text of the option that was picked last. */
  sortTitle?: string | null;
  /** The sort in force is not the one that the list starts with. */
  sortUsed?: boolean;
  filterUsed?: boolean;
  /** How many filter values are applied; false while the list counts again. */
  availableFilterCount?: number | false;
}

/** The row above a list with the buttons that open its sort and filter sheets. */
export function SortAndFilterBar({
  status,
  sortPressed,
  filterPressed,
  defaultSort,
  sortTitle,
  sortUsed = false,
  filterUsed = false,
  availableFilterCount,
}: SortBtnComponentProps) {
  const { isCustomer, isWriter } = useUser();
  const { sorted, filtered } = isCustomer ? customer : writer;
  const hasFilter = filtered.includes(status);

  const inForce = sortTable(status, isWriter).rows.find(({ value }) => value === defaultSort);
  const sortName = `Sort by: ${sortTitle || (inForce?.text ?? '')}`;
  const count = filterUsed && availableFilterCount === 0 ? 1 : availableFilterCount;

  return (
    <View style={styles.row}>
      {sorted.includes(status) && (
        <ListButton
          icon={ArrowDownUp}
          iconSize={16}
          label={hasFilter ? translate('ORDERS.SORT') : sortName}
          iconUsed={sortUsed && hasFilter}
          labelUsed={sortUsed}
          pressed={() => sortPressed?.()}
        />
      )}
      {hasFilter && (
        <ListButton
          icon={ListFilter}
          label={translate('ORDERS.FILTER')}
          count={count || 0}
          pressed={() => filterPressed?.()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
});
