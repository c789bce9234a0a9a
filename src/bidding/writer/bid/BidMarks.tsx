import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { toneOn } from '@/ui/text/toneOn';
import { useThemeStyles } from '@/ui/theme';

type Fill = 'UNCONFIRMED' | 'OPENED' | 'CANCELED';

/** The labels for the state of the writer's bid, each with the name of its background. */
export function bidMarks({ bid, blocked }: Order): [text: string, fill: Fill][] {
  const marks: [text: string, fill: Fill][] = [];
  if (bid?.status === 'OPENED' && !bid.confirmed) marks.push(['NEW UPDATES', 'UNCONFIRMED']);
  if (blocked) return [...marks, ['CUSTOMER BLOCKED YOU', 'CANCELED']];
  if (bid?.status === 'OPENED' && bid.confirmed && !bid.cancel_status) {
    marks.push(['OPEN BID', 'OPENED']);
  }
  if (bid?.cancel_status === 'BID_DECLINED') marks.push(['DECLINED BY CUSTOMER', 'CANCELED']);
  if (bid?.cancel_status === 'BID_CANCELED') marks.push(['YOU CANCELED THIS BID', 'CANCELED']);
  return marks;
}

export function BidMarks({ order }: { order: Order }) {
  const { baseStyles, colors } = useThemeStyles();
  const marks = bidMarks(order);
  if (!order.is_favourite && marks.length === 0) return null;
  return (
    <View style={styles.row}>
      {order.is_favourite && (
        <View style={styles.favourite}>
          <Star size={16} color={colors.yellow} fill={colors.yellow} />
          <AppText>You are favorite</AppText>
        </View>
      )}
      <View style={styles.marks}>
        {marks.map(([text, fill]) => (
          <View key={text} style={[styles.mark, baseStyles[fill]]}>
            <AppText
              size={12}
              weight="semibold"
              tone={colors.pick('white', toneOn(baseStyles[fill].backgroundColor))}
            >
              {text}
            </AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  favourite: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  marks: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
  },
  mark: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 12 },
});
