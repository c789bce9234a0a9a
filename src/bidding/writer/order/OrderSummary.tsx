import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { useValue } from '@/core/live/useValue';
import { Orders } from '@/core/orders';
import { accountDate } from '@/core/profile/accountDate';
import type { Order } from '@/core/records/order';
import { DividedRow } from '@/ui/DividedRow';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { AppText } from '@/ui/text/AppText';
import { useTimeText } from '@/ui/text/useTimeText';
import { useThemeStyles } from '@/ui/theme';
import { timeLeft } from './timeLeft';

interface OrderSummaryProps {
  order: Order;
  /** New files stand out for a writer who has already bid. */
  marksNewFiles: boolean;
}

/** What the customer asks for, in one line. */
export function OrderSummary({ order, marksNewFiles }: OrderSummaryProps) {
  const { baseStyles } = useThemeStyles();
  const { topic, deadline, customer_files_count: files = 0, new_customer_files = 0 } = order;
  const left = useTimeText(() => timeLeft(deadline));
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <AppText heading weight="semibold">
        {topic}
      </AppText>
      <DividedRow wraps>
        <Language language={order.language} short={files > 0} />
        <AppText size={12}>{accountDate(deadline, 'MMM Do')}</AppText>
        <AppText size={12}>{left}</AppText>
        {files > 0 && (
          <FileCount
            count={new_customer_files || files}
            isNew={marksNewFiles && new_customer_files > 0}
          />
        )}
      </DividedRow>
    </View>
  );
}

function Language({ language, short }: { language: number; short: boolean }) {
  const directory = useValue(Constants.directory);
  const country = Orders.languageCode(language);
  const code = directory?.languages.find(({ value }) => value === language)?.country;
  return (
    <View style={styles.fact}>
      {country && <CountryFlag code={country.toLowerCase()} size={14} />}
      <AppText size={12}>
        {short && code ? `(${code})` : Orders.getValue(language, 'languages', directory)}
      </AppText>
    </View>
  );
}

function FileCount({ count, isNew }: { count: number; isNew: boolean }) {
  const { colors } = useThemeStyles();
  return (
    <View
      accessible
      accessibilityLabel={`${count} ${isNew ? 'new ' : ''}${count === 1 ? 'file' : 'files'}`}
      style={styles.fact}
    >
      <FileText size={14} color={isNew ? colors.purpleText : colors.ui2} />
      <AppText size={12} tone={isNew ? 'purple' : 'main'}>
        {count}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8, borderRadius: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
