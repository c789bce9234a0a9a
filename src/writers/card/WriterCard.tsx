import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { BidStatus } from './BidStatus';
import { WriterCardNoUserButton } from './WriterCardNoUserButton';
import { WriterStats } from './WriterStats';
import { WriterTags } from './WriterTags';
import { WriterTopSections } from './WriterTopSections';

interface WriterCardProps {
  /** A writer as lists carry him, or the whole profile. */
  writer: PublicProfile;
  /** The bid that the card stands for. */
  bid?: OrderBid;
}

/** A writer at a glance. */
export function WriterCard({ writer, bid }: WriterCardProps) {
  const { baseStyles } = useThemeStyles();
  const { user } = useUser();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <WriterTopSections writer={writer} />
      {Boolean(writer.short_about) && <AppText>{writer.short_about}</AppText>}
      <WriterStats writer={writer} />
      {Boolean(writer.orders_by_subjects?.length) && <WriterTags writer={writer} />}
      {bid && <BidStatus bid={bid} suspended={writer.suspended ?? false} />}
      {!user && <WriterCardNoUserButton writerId={writer.id} />}
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 12, borderRadius: 12 } });
