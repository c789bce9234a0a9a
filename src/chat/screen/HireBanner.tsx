import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { BidProfile } from '@/core/records/bid';
import { Avatar } from '@/ui/avatar/Avatar';
import { Button } from '@/ui/button/Button';
import { CompactRating } from '@/ui/rating/CompactRating';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { formatReviewCount } from '@/writers/card/formatReviewCount';

interface HireBannerProps {
  bid: BidProfile;
  hire: () => void;
}

/** Above the chat about a bid: its writer, and the button to hire. */
export function HireBanner({ bid: writer, hire }: HireBannerProps) {
  const { baseStyles } = useThemeStyles();
  const { nickname, avatar, stats, bid } = writer;
  const price = Billing.inDollars(bid.price ?? 0);
  return (
    <View style={[styles.banner, baseStyles.bgUI7]}>
      <Avatar source={avatar} name={nickname} size={38} updateSrc />
      <View style={styles.writer}>
        <AppText lines={1}>{nickname}</AppText>
        <View style={styles.facts}>
          <CompactRating rate={stats?.rating} singleStar alignItems="center" />
          <AppText size={12} tone="second" lines={1} style={styles.reviews}>
            {formatReviewCount(stats?.reviews)} Reviews
          </AppText>
        </View>
      </View>
      <View style={styles.hire}>
        <Button size={32} color="green" txt={`Hire by ${price}`} pressed={hire} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  writer: { flex: 1, minWidth: 0 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  reviews: { flexShrink: 1 },
  hire: { flexShrink: 0, minWidth: '40%' },
});
