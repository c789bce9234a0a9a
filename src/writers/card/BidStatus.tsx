import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import type { OrderBid } from '@/core/records/bid';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const texts: Partial<Record<string, string>> = {
  DECLINED: 'Writer declined your invite',
  CANCELED: 'Invite canceled',
  BID_DECLINED: 'Bid was declined',
  WRITER_BLOCKED: 'Bid was canceled',
  ORDER_CANCELED: 'Bid was canceled',
  BID_CANCELED: 'Bid was canceled by the writer',
};

/** Why a bid is no longer open; `code` is its cancel status. */
export function getStatusText(code: string | null | undefined, suspended: boolean) {
  const known = code && texts[code];
  if (known) return known;
  return suspended
    ? 'Bid was canceled automatically: writer is no longer available'
    : 'Bid was canceled';
}

interface BidStatusProps {
  bid: OrderBid;
  suspended: boolean;
}

export function BidStatus({ bid, suspended }: BidStatusProps) {
  const { colors } = useThemeStyles();
  const { canceled_status: code, decline_reason_code: reason } = bid;
  if (bid.status === 'OPENED' || (bid.is_invitation && !code)) return null;
  return (
    <View style={styles.row}>
      <CircleX size={20} strokeWidth={1.5} color={colors.danger} />
      <View style={styles.texts}>
        <AppText>{getStatusText(code, suspended)}</AppText>
        {Boolean(reason) && (
          <AppText size={12} tone="second">
            Reason: {reason}
          </AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1 },
});
