import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const forWriters = ({ status }: Order) => ({
  title:
    status === 'CANCELED'
      ? 'The customer canceled this order'
      : 'The customer hired another writer',
  text: 'Your bid is closed. New orders are waiting for you among the available ones.',
  button: 'See available orders',
  goOn: () => navigate('JobsList'),
});

const forApplicants = {
  title: 'You cannot bid yet',
  text: 'Orders open for your bids as soon as your application is approved.',
  button: translate('SIDEBAR.MY_APPLICATION'),
  goOn: () => navigate('ApplicationScreen'),
};

/** Tells a writer why they did not get the order, and an applicant when they can bid. */
export function NotHired({ order }: { order: Order }) {
  const { baseStyles } = useThemeStyles();
  const { isApplicant } = useUser();
  const { title, text, button, goOn } = isApplicant ? forApplicants : forWriters(order);
  return (
    <View style={[styles.page, baseStyles.background]}>
      <AppText heading size={16} weight="semibold" center>
        {title}
      </AppText>
      <AppText tone="second" center>
        {text}
      </AppText>
      <Button size={48} color="primary" txt={button} pressed={goOn} extraStyles={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  button: { marginTop: 16, minWidth: 220 },
});
