import { StyleSheet, View } from 'react-native';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface NewBidProps {
  bid: OrderBid;
  decline: () => void;
}

/** Marks an open bid that the customer has not read yet, and lets the customer decline one. */
export function NewBid({ bid, decline }: NewBidProps) {
  const { baseStyles } = useThemeStyles();
  const isOpen = bid.status === 'OPENED';
  return (
    <View style={styles.row}>
      {isOpen && !bid.read && (
        <View style={[baseStyles.badge, baseStyles.badgePurple, styles.badge]}>
          <AppText size={12} tone="white">
            New
          </AppText>
        </View>
      )}
      {isOpen && !bid.hired && (
        <SquareButton
          icon={svgList.close}
          label={translate('ORDER_BIDDING_ITEM.DECLINE_BID')}
          pressed={decline}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  badge: { paddingHorizontal: 8, borderRadius: 12 },
});
