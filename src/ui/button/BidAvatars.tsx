import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/ui/avatar/Avatar';
import { useThemeStyles } from '@/ui/theme';

const MOST_COUNTED = 9;

export interface BidAvatar {
  id: number | string;
  executor: { avatar?: string | null; nickname?: string | null };
}

/** Up to two bidders and, from the third on, the number of bids, as overlapping circles. */
export function BidAvatars({ bids }: { bids: BidAvatar[] }) {
  const { colors } = useThemeStyles();
  const ring = { borderColor: colors.ui8 };
  return bids.slice(0, 3).map(({ id, executor }, index) => {
    const counts = index === 2;
    return (
      <View
        key={counts ? 'count' : id}
        style={[styles.ring, ring, index > 0 && styles.overlapping]}
      >
        <Avatar
          size={24}
          bidsAvatars
          online={false}
          source={counts ? undefined : executor.avatar}
          name={counts ? `+${Math.min(bids.length, MOST_COUNTED)}` : executor.nickname}
        />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  ring: { borderWidth: 2, borderRadius: 50 },
  overlapping: { marginStart: -12 },
});
