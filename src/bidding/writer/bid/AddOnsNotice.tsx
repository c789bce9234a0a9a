import Info from 'lucide-react-native/icons/info';
import { ScrollView, StyleSheet, View } from 'react-native';
import { accountDate } from '@/core/profile/accountDate';
import { EARLY_DRAFT_ID, type OrderVasFeature } from '@/core/records/vasFeature';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface AddOnsNoticeProps {
  vas_features: OrderVasFeature[];
  draftDeadline?: string | null;
  navigateToPlaceBid: (isCanceled: boolean) => void;
}

/** Tells a writer what else the customer has ordered, before the first bid. */
export function AddOnsNotice(props: AddOnsNoticeProps) {
  const { vas_features, draftDeadline, navigateToPlaceBid } = props;
  const { colors } = useThemeStyles();

  const explain = ({ id, description }: OrderVasFeature) => {
    if (id === EARLY_DRAFT_ID && draftDeadline) {
      return `(We recommend uploading the draft no later than ${accountDate(draftDeadline)})`;
    }
    return description && `(${description})`;
  };

  return (
    <View style={styles.notice}>
      <View style={styles.title}>
        <Info size={20} color={colors.primary} />
        <AppText heading weight="bold">
          Order includes add-ons
        </AppText>
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
        <AppText tone="second">Customer has added additional services to this order:</AppText>
        {vas_features
          .filter((feature) => !feature.is_benefit)
          .map((feature) => (
            <AppText key={feature.id}>
              <AppText weight="semibold" tone="inherit">
                {feature.name}
              </AppText>{' '}
              {explain(feature)}
            </AppText>
          ))}
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          size={40}
          color="neutral9"
          txt={translate('CANCEL')}
          extraStyles={styles.button}
          pressed={() => navigateToPlaceBid(true)}
        />
        <Button
          size={40}
          color="green"
          txt="Place bid"
          extraStyles={styles.button}
          pressed={() => navigateToPlaceBid(false)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 16, gap: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  list: { maxHeight: 320 },
  rows: { gap: 8 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
