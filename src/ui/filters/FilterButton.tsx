import ListFilter from 'lucide-react-native/icons/list-filter';
import { StyleSheet } from 'react-native';
import { ListButton } from './ListButton';

interface NewFilterButtonProps {
  applied: boolean;
  /** What the list is filtered by. */
  label: string;
  pressed: () => void;
  /** How many values are applied. */
  countBadge?: number;
}

/** The button above a list that opens its filter sheet. */
export function FilterButton({ applied, label, pressed, countBadge }: NewFilterButtonProps) {
  return (
    <ListButton
      icon={ListFilter}
      label={`Filter by: ${label}`}
      count={applied ? countBadge : 0}
      pressed={pressed}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  // It is the only item in a column, where it would grow in height.
  button: { flexGrow: 0, flexBasis: 'auto', marginHorizontal: 16 },
});
