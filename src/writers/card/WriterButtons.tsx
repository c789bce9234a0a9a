import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';
import { BidIconButton } from '../hire/BidButton';
import { type BidHandlers, HireBar } from '../hire/HireBar';
import { BidStatus } from './BidStatus';
import { ListButton, type ListHandlers } from './ListButton';

interface WriterButtonsProps extends BidHandlers, ListHandlers {
  bid?: OrderBid;
  wr: PublicProfile;
  invited: boolean;
  fromList: boolean;
  fromBidding: boolean;
  writerScreen: boolean;
  showUnblock: boolean;
  addToFavorite: () => unknown;
}

/** The customer's part of the card: how a closed bid ended, and what there is to do. */
export function WriterButtons({
  bid,
  wr,
  invited,
  fromList,
  fromBidding,
  writerScreen,
  showUnblock,
  addToFavorite,
  ...handlers
}: WriterButtonsProps) {
  const { colors } = useThemeStyles();
  const isFavourite = wr.is_favourite ?? false;
  return (
    <View style={styles.row}>
      <View style={styles.main}>
        {!fromList && bid && (
          <BidStatus bid={bid} suspended={wr.suspended ?? false} writerScreen={writerScreen} />
        )}
        {fromList && (
          <ListButton writer={wr} invited={invited} showUnblock={showUnblock} {...handlers} />
        )}
        {bid && !writerScreen && (
          <HireBar
            raised
            bid={bid}
            // An invitation has no price before its writer has answered it.
            canHire={fromBidding && Boolean(bid.status && bid.price)}
            hasInvite={fromBidding && bid.state === 'OPENED'}
            isDeclined={bid.cancel_status === 'BID_DECLINED'}
            {...handlers}
          />
        )}
      </View>
      {!fromBidding && wr.actions?.can_add_to_favourite && (
        <BidIconButton
          key={wr.id}
          raised
          label={translate('WRITER_CASE.FAVOURITE')}
          selected={isFavourite}
          pressed={addToFavorite}
        >
          <Star
            size={20}
            color={isFavourite ? colors.primary : colors.ui1}
            fill={isFavourite ? colors.primary : 'none'}
          />
        </BidIconButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  main: { flex: 1, gap: 12 },
});
