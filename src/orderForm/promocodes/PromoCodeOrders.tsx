import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { RowButton } from '@/ui/button/RowButton';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { Promocodes } from './Promocodes';
import { shortDate } from './promoDates';

interface PromoCodeOrdersProps {
  promocodeId: number;
  openOrder: (id: number) => void;
}

/** The orders that a promo code was used on. */
export function PromoCodeOrders({ promocodeId, openOrder }: PromoCodeOrdersProps) {
  const { baseStyles, colors } = useThemeStyles();
  const renderScroller = useBottomSheetScrollableCreator();
  const list = usePagedList(() => Promocodes.getPromocodeOrders(promocodeId));

  return (
    <>
      <View style={styles.heading}>
        <AppText size={12} tone="second">
          {translate('PROMOCODE.ORDER_ID')}
        </AppText>
        <AppText size={12} tone="second">
          {translate('PROMOCODE.DATE_USED')}
        </AppText>
      </View>
      <PagedList
        list={list}
        failed="The orders could not be loaded"
        style={undefined}
        renderScrollComponent={renderScroller}
        ListEmptyComponent={PromocodeNotUsed}
        renderItem={({ item: { order_id, used_date } }) => (
          <RowButton
            role="button"
            onPress={() => openOrder(order_id)}
            style={[styles.row, baseStyles.bgUI9]}
          >
            <AppText weight="semibold" style={styles.id}>
              {order_id}
            </AppText>
            <AppText>{shortDate(used_date)}</AppText>
            <ChevronRight size={16} color={colors.ui2} />
          </RowButton>
        )}
      />
    </>
  );
}

function PromocodeNotUsed() {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.row, baseStyles.bgUI9]}>
      <AppText tone="second">{translate('PROMOCODE.PROMOCODE_NOT_USED')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 16,
    marginBottom: 4,
    paddingHorizontal: 32,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginHorizontal: 16,
    marginBottom: 4,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
  },
  id: { flex: 1 },
});
