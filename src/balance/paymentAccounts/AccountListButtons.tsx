import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { ListButton } from '@/ui/filters/ListButton';
import { useThemeStyles } from '@/ui/theme';

interface AccountListButtonsProps {
  optionPress: () => unknown;
  addNewPress: () => unknown;
}

/** Above the payout accounts: what can be added, and the way to add it. */
export function AccountListButtons({ optionPress, addNewPress }: AccountListButtonsProps) {
  const { baseStyles } = useThemeStyles();
  const look = [baseStyles.btnSortTransactions, baseStyles.brUI5, styles.button];
  return (
    <View style={styles.bar}>
      <ListButton
        icon={Info}
        label={translate('PAYMENT_ACCOUNTS.OPTIONS')}
        pressed={optionPress}
        style={look}
      />
      <ListButton
        icon={CirclePlus}
        label={translate('PAYMENT_ACCOUNTS.ADD_NEW')}
        pressed={addNewPress}
        style={look}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 8, paddingBottom: 12, paddingHorizontal: 16 },
  button: { marginTop: 0, marginBottom: 0, marginHorizontal: 0, borderWidth: 1 },
});
