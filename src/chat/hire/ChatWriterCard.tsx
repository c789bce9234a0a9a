import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { Constants } from '@/core/constants';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { Avatar } from '@/ui/avatar/Avatar';
import { PressableScale } from '@/ui/button/PressableScale';
import { CompactRating } from '@/ui/rating/CompactRating';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface ChatWriterCardProps {
  wr?: PublicProfile | null;
  bid: Pick<OrderBid, 'price'>;
  hirePress: () => void;
}

/** In the chat about a bid: the writer, the price and the button to hire. */
export function ChatWriterCard({ wr, bid, hirePress }: ChatWriterCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const completed = Constants.kFormatter(wr?.stats?.orders_completed_total ?? 0);
  return (
    <View style={[styles.card, baseStyles.bgUI8]}>
      {wr && (
        <Avatar updateSrc source={wr.avatar} size={48} name={String(wr.id)} online={wr.is_online} />
      )}
      <View style={styles.texts}>
        <AppText size={16} weight="semibold" lines={1}>
          {wr?.nickname}
        </AppText>
        <View style={styles.facts}>
          <CompactRating singleStar rate={wr?.stats?.rating} starSize={13} alignItems="center" />
          <AppText size={12} tone="second">{`(${completed})`}</AppText>
        </View>
      </View>
      <View style={styles.offer}>
        <AppText tone="second">
          {'Bid: '}
          <AppText weight="semibold">{Billing.inDollars(bid.price)}</AppText>
        </AppText>
        <PressableScale
          handlePress={hirePress}
          style={[styles.hire, { backgroundColor: colors.success }]}
        >
          <AppText tone="onButton">{translate('INVITE.HIRE_WRITER')}</AppText>
        </PressableScale>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  offer: { alignItems: 'flex-end', gap: 4 },
  hire: { justifyContent: 'center', minHeight: 36, paddingHorizontal: 12, borderRadius: 12 },
});
