import CircleX from 'lucide-react-native/icons/circle-x';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { View } from 'react-native';
import { accountDate } from '@/core/profile/accountDate';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { BadgedLine, type BadgedLineProps } from './BadgedLine';

function lineOf({
  state,
  is_read,
  is_invitation,
  cancel_status,
}: OrderBid): BadgedLineProps | undefined {
  if (state === 'OPENED') {
    return is_read
      ? { glyph: Eye, color: 'warning', text: 'Invite viewed' }
      : { glyph: EyeOff, color: 'ui2', text: 'Invite not viewed yet' };
  }
  // With a code, `BidStatus` shows how the invitation ended.
  if (!is_invitation || cancel_status) return undefined;
  if (state === 'DECLINED') {
    return { glyph: CircleX, color: 'danger', text: 'Writer declined your invite' };
  }
  if (state === 'CANCELED' || state === 'UNINVITED')
    return { glyph: CircleX, color: 'danger', text: 'Invite canceled' };
  return undefined;
}

/** The state of an invitation without a bid. */
export function InviteState({ bid }: { bid: OrderBid }) {
  const line = lineOf(bid);
  return (
    <View style={{ gap: 4 }}>
      {line && <BadgedLine {...line} />}
      {bid.create_date && (
        <AppText size={12} tone="second">
          {translate('ORDER_BIDDING_ITEM.INVITE_SENT')}:{' '}
          {accountDate(bid.create_date, 'MMM DD, YYYY')}
        </AppText>
      )}
    </View>
  );
}
