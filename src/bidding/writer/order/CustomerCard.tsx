import { StyleSheet, View } from 'react-native';
import { CountryAndTime } from '@/account/CountryAndTime';
import { navigate } from '@/core/navigation';
import type { OrderCustomer } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Avatar } from '@/ui/avatar/Avatar';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Who wants the paper, and how that customer has dealt with writers so far. */
export function CustomerCard({ customer }: { customer: OrderCustomer | null | undefined }) {
  const { baseStyles } = useThemeStyles();
  const stats = customer?.stats ?? {};
  const openProfile = () => {
    if (!customer) return;
    navigate('BiddingProfileScreen', { profile: customer, id: customer.id, hideEdit: true });
  };
  return (
    <Pressable
      accessibilityRole="button"
      onPress={openProfile}
      style={({ pressed }) => [styles.card, baseStyles.bgUI7, pressed && styles.pressed]}
    >
      <View style={styles.row}>
        <Avatar
          size={50}
          source={customer?.avatar}
          name={customer && String(customer.id)}
          online={customer?.is_online}
        />
        <View style={styles.who}>
          <View style={styles.name}>
            <AppText size={16} weight="semibold" lines={1}>
              {customer?.nickname}
            </AppText>
            <AppText tone="second">Customer</AppText>
          </View>
          {customer?.country && (
            <CountryAndTime country={customer.country} zone={customer.timezone} />
          )}
        </View>
      </View>
      <View style={[styles.stats, baseStyles.bgUI8]}>
        <Figure value={stats.orders ?? 0} label={translate('WRITER.ORDERS')} />
        <View style={[styles.divider, baseStyles.bgUI6]} />
        <Figure value={`${stats.acceptance_rate ?? 0}%`} label="ACCEPTED" />
        <View style={[styles.divider, baseStyles.bgUI6]} />
        <Figure value={`${stats.pay_rate ?? 0}%`} label="PAY RATE" />
      </View>
    </Pressable>
  );
}

function Figure({ value, label }: { value: number | string; label: string }) {
  return (
    <View style={styles.figure}>
      <AppText weight="semibold">{value}</AppText>
      <AppText size={12} tone="second">
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 12 },
  pressed: { opacity: 0.8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // The time wraps below a long name.
  who: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  name: { flexGrow: 1, maxWidth: '100%' },
  stats: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, borderRadius: 12 },
  figure: { flex: 1, alignItems: 'center' },
  divider: { width: 1, height: 24 },
});
