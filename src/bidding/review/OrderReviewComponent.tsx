import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/records/order';
import type { OrderReview } from '@/core/records/writer';
import { translate } from '@/core/texts';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { StarRating } from '@/ui/rating/StarRating';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { openReviewMenu } from './reviewMenu';

interface OrderReviewComponentProps {
  order: Order;
  review: OrderReview;
}

/** The review that an order has; its author can change it. */
export function OrderReviewComponent({ order, review }: OrderReviewComponentProps) {
  const { baseStyles } = useThemeStyles();
  const { id, create_date, rate_value, review_comment } = review;
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <View style={[styles.row, styles.head, baseStyles.borderBottomUI6]}>
        <AppText weight="semibold" style={styles.fill}>
          Customer #{id}
        </AppText>
        <AppText size={12} tone="second">
          {dayjs(create_date).format('MMM DD, YYYY')}
        </AppText>
        {order.review_edit && (
          <SquareButton
            icon={svgList.ellipsis}
            label="Review menu"
            pressed={() => openReviewMenu(order, id)}
          />
        )}
      </View>
      <View style={styles.row}>
        <AppText weight="semibold">{rate_value}.0</AppText>
        <StarRating disabled rating={rate_value} starSize={14} />
        {order.review_edit && (
          <>
            <View style={[styles.divider, baseStyles.bgUI5]} />
            <AppText tone="second">{translate('ORDER_REVIEW.YOUR_REVIEW')}</AppText>
          </>
        )}
      </View>
      {Boolean(review_comment) && <AppText>{review_comment}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  head: { paddingBottom: 12 },
  fill: { flex: 1 },
  divider: { width: 1, height: 12 },
});
