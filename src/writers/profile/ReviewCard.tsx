import { StyleSheet, View } from 'react-native';
import { Orders } from '@/core/orders';
import type { Review } from '@/core/records/writer';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { Avatar } from '@/ui/avatar/Avatar';
import { CompactRating } from '@/ui/rating/CompactRating';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ReadMore } from './ReadMore';
import { reviewDate } from './reviewDate';

/** What a customer thinks of the writer's work. */
export function ReviewCard({ review }: { review: Review }) {
  const { baseStyles } = useThemeStyles();
  const { owner, create_date, rate_value, review_comment, order } = review;
  const isAppCut = useRemoteSwitch('app_cut');
  const type = isAppCut ? undefined : Orders.getValue(order?.product, 'types');
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <View style={[styles.row, baseStyles.borderBottomUI6]}>
        <Avatar size={24} source={owner?.avatar} name={String(owner?.id ?? '')} />
        <AppText size={12} weight="semibold" style={styles.owner}>
          {owner ? `Customer #${owner.id}` : translate('REVIEWS.CUSTOMER')}
        </AppText>
        <AppText size={12} tone="second">
          {reviewDate(create_date)}
        </AppText>
      </View>
      <CompactRating rate={rate_value} starSize={13} alignItems="center" />
      {Boolean(review_comment) && <ReadMore text={review_comment} numberOfLines={2} />}
      {type && (
        <AppText size={12} tone="second">
          {type}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 8, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 8 },
  owner: { flex: 1 },
});
