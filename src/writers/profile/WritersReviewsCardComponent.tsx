import { StyleSheet, Text, View } from 'react-native';
import type { Review } from '@/core/records/writer';
import { Orders } from '@/orders/Orders';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { Avatar } from '@/ui/avatar/Avatar';
import { RatingComponent } from '@/ui/rating/RatingComponent';
import { useThemeStyles } from '@/ui/theme';
import { CustomReadMore } from './CustomReadMore';
import { reviewDate } from './reviewDate';

/** What a customer thinks of the writer's work. */
export function WritersReviewsCardComponent({ review }: { review: Review }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { owner, create_date, rate_value, review_comment, order } = review;
  const isAppCut = useRemoteSwitch('app_cut');
  const type = isAppCut ? undefined : Orders.getValue(order.product, 'types');
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <View style={[styles.row, baseStyles.borderBottomUI6]}>
        <Avatar size={24} source={owner.avatar} name={String(owner.id)} />
        <Text style={[txtStyles.fs12SemiBold, txtStyles.txtUI1, styles.owner]}>
          Customer #{owner.id}
        </Text>
        <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>{reviewDate(create_date)}</Text>
      </View>
      <RatingComponent rate={rate_value} starSize={13} alignItems="center" />
      {Boolean(review_comment) && <CustomReadMore text={review_comment} numberOfLines={2} />}
      {type && <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>{type}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 8, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 8 },
  owner: { flex: 1 },
});
