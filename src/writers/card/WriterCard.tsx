import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { OrderBid } from '@/core/records/bid';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { HireSheet } from '../hire/HireSheet';
import { isOver } from './BidStatus';
import { GuestHireButton } from './GuestHireButton';
import { InviteState } from './InviteState';
import { NewBid } from './NewBid';
import { useWriterCard, type WriterCardProps } from './useWriterCard';
import { WriterButtons } from './WriterButtons';
import { WriterFigures } from './WriterFigures';
import { WriterHeading } from './WriterHeading';
import { WriterTags } from './WriterTags';

const SILENT_TYPES = ['profile', 'position'];

/** A writer in short, with what a customer can do. */
export function WriterCard(props: WriterCardProps) {
  const {
    order,
    type = '',
    avatarSize = 48,
    fromList = false,
    fromBidding = false,
    writerScreen = false,
    showUnblock = false,
  } = props;
  const { baseStyles, colors } = useThemeStyles();
  const { user, isCustomer } = useUser();
  const { writer, bid, changeBid, invited, isBusy, open, hiring, handlers } = useWriterCard(props);
  const isDimmed = isBusy || props.writer.disabled;
  // On a profile, this part only shows how the bid ended: the buttons are at the screen's foot.
  const hasButtons =
    isCustomer && !SILENT_TYPES.includes(type) && (!writerScreen || (bid && isOver(bid, true)));
  const about = writer.short_about;

  const content = (
    <>
      <WriterHeading writer={writer} avatarSize={avatarSize} showStar={showUnblock} pressed={open}>
        {isCustomer && bid && !bid.is_invitation && !writerScreen && (
          <NewBid bid={bid} decline={handlers.decline} />
        )}
      </WriterHeading>
      {writerScreen && Boolean(about) && <AppText>{about}</AppText>}
      <WriterFigures writer={writer} />
      {Boolean(writer.orders_by_subjects?.length) && <WriterTags key={writer.id} writer={writer} />}
      {!fromBidding && !writerScreen && Boolean(about) && <AppText>About writer: {about}</AppText>}
      {!fromList && isCustomer && bid && !bid.price && <InviteState bid={bid} />}
      {hasButtons && (
        <WriterButtons
          bid={bid}
          wr={writer}
          invited={invited}
          fromList={fromList}
          fromBidding={fromBidding}
          writerScreen={writerScreen}
          showUnblock={showUnblock}
          {...handlers}
        />
      )}
      {!user && <GuestHireButton writerId={writer.id} />}
    </>
  );
  const card = [styles.card, baseStyles.bgUI7, isDimmed && styles.dimmed];
  return (
    <View pointerEvents={isBusy ? 'none' : 'auto'}>
      {open ? (
        // For touches only: screen readers and keys use the writer's name.
        <Pressable accessible={false} role="none" tabIndex={-1} onPress={open} style={card}>
          {content}
        </Pressable>
      ) : (
        <View style={card}>{content}</View>
      )}
      {isBusy && <ActivityIndicator color={colors.primary} style={styles.busy} />}
      {hiring.isOpen && bid && order && (
        <HireSheet
          bid={{ ...bid, executor: { ...bid.executor, ...writer } as OrderBid['executor'] }}
          order={order}
          hired={() => changeBid({ hired: true })}
          closed={hiring.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 12 },
  dimmed: { opacity: 0.5 },
  busy: { position: 'absolute', inset: 0 },
});
