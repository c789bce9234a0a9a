import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { LeaveReviewComponent } from './LeaveReviewComponent';
import { OrderReviewComponent } from './OrderReviewComponent';

const OVER: Order['status'][] = ['CANCELED', 'COMPLETED'];

/** The review of a finished contract, or the request to write one. */
export function ContractReview({ order }: { order: Order }) {
  const { isCustomer } = useUser();
  const { review, review_edit, executor, status } = order;
  if (review) return <OrderReviewComponent order={order} review={review} />;
  if (!isCustomer || !OVER.includes(status) || !executor || !review_edit) return null;
  return (
    <View style={styles.block}>
      <AppText heading size={16} weight="semibold">
        {translate('ORDER_REVIEW.YOUR_REVIEW')}
      </AppText>
      <LeaveReviewComponent
        descriptionText={translate('REVIEW_CREATE.PLEASE_SHARE')}
        txtButton={translate('REVIEW_CREATE.LEAVE_REVIEW')}
        colorButton="blue"
        sizeButton={48}
        leftSvgUrl="review"
        pressAction={() => navigate('ReviewScreen', { order })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8, marginTop: 8 } });
