import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { useValue } from '@/core/live/useValue';
import { Orders } from '@/core/orders';
import type { OrderListItem, OrderListStatus } from '@/core/records/order';
import { translate } from '@/core/texts';
import { DividedRow } from '@/ui/DividedRow';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { shortened } from '@/ui/text/shortened';

const MOST_CHARACTERS = 25;

interface CardDetailsProps {
  order: OrderListItem;
  status?: OrderListStatus;
}

/** The language and the kind of the paper, and how many writers have bid on it. */
export function CardDetails({ order, status }: CardDetailsProps) {
  const { language, product, bids_count = 0 } = order;
  const directory = useValue(Constants.directory);
  const type = Orders.getValue(product, 'types', directory);
  const country = Orders.languageCode(language);
  return (
    <DividedRow>
      <View style={styles.language}>
        {country && <CountryFlag code={country.toLowerCase()} size={12} />}
        <AppText size={12} tone="second">
          {Orders.getValue(language, 'languages', directory)}
        </AppText>
      </View>
      {status === 'available' && bids_count > 0 && (
        <AppText size={12} tone="second" lines={1} style={styles.whole}>
          <AppText size={12} weight="semibold" tone="inherit">
            {bids_count}
          </AppText>{' '}
          {translate('ORDERS.ACTIVE_BIDS')}
        </AppText>
      )}
      {type && (
        <AppText size={12} tone="second" lines={1} style={styles.type}>
          {shortened(type, MOST_CHARACTERS, MOST_CHARACTERS)}
        </AppText>
      )}
    </DividedRow>
  );
}

const styles = StyleSheet.create({
  language: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  whole: { flexShrink: 0 },
  type: { flexShrink: 1 },
});
