import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FormControl } from '@/ui/forms/formControl';
import { type Budget, type BudgetEnd, typed } from './budget';

interface BudgetFieldsProps {
  budget: Budget;
  change: (budget: Budget) => void;
}

/** The range of prices, in whole dollars. */
export function BudgetFields({ budget, change }: BudgetFieldsProps) {
  const field = (end: BudgetEnd, caption: string, placeholder: string) => (
    <CaptionedField
      caption={caption}
      placeholder={placeholder}
      field={FormControl.control(budget[end] ?? '')}
      keyboardType="number-pad"
      onChangeText={(text) => change(typed(budget, end, text))}
      style={styles.field}
    />
  );
  return (
    <View style={styles.row}>
      {field('budget_min', translate('ORDERS.FROM'), 'Min')}
      {field('budget_max', translate('ORDERS.TO'), 'Max')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  field: { flex: 1 },
});
