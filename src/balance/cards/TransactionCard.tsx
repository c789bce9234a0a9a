import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { accountDate } from '@/core/profile/accountDate';
import type { Transaction } from '@/core/records/billing';
import { Pressable } from '@/ui/button/Pressable';
import { DividedRow } from '@/ui/DividedRow';
import { AppText } from '@/ui/text/AppText';
import { shortened } from '@/ui/text/shortened';
import { useThemeStyles } from '@/ui/theme';
import { DateFact } from './DateFact';
import { moneyTone, signedMoney } from './moneyLook';
import { MoneyState } from './MoneyState';
import { rowStyles } from './rowStyles';

const MOST_CHARACTERS = 39;

/** One transaction; a press opens its details. */
export function TransactionCard({ item }: { item: Transaction }) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigate('TransactionDetailsScreen', { item })}
      style={({ pressed }) => [rowStyles.row, baseStyles.borderTopUI6, pressed && styles.pressed]}
    >
      <View style={rowStyles.facts}>
        <AppText>{shortened(item.description ?? '', MOST_CHARACTERS)}</AppText>
        <DividedRow wraps>
          <MoneyState of="transaction" state={item.state} />
          <DateFact>{accountDate(item.date)}</DateFact>
          <AppText weight="semibold" tone={moneyTone(item)}>
            {signedMoney(item)}
          </AppText>
        </DividedRow>
      </View>
      <ChevronRight size={20} strokeWidth={1.5} color={colors.ui3} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
