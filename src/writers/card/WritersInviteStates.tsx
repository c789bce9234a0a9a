import dayjs from 'dayjs';
import CircleX from 'lucide-react-native/icons/circle-x';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { View } from 'react-native';
import { Profile } from '@/core/profile';
import type { OrderBid } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { BadgedLine, type BadgedLineProps } from './BadgedLine';

function lineOf({ state, is_read, is_invitation }: OrderBid): BadgedLineProps | undefined {
  if (state === 'OPENED') {
    return is_read
      ? { glyph: Eye, color: 'warning', text: 'Invite viewed' }
      : { glyph: EyeOff, color: 'ui2', text: 'Invite not viewed yet' };
  }
  if (!is_invitation) return undefined;
  if (state === 'DECLINED') {
    return { glyph: CircleX, color: 'danger', text: 'Writer declined your invite' };
  }
  if (state === 'CANCELED') return { glyph: CircleX, color: 'danger', text: 'Invite canceled' };
  return undefined;
}

const sentAt = (date: string) =>
  dayjs(date).format(
    Profile.currentAccountValue?.time_format === '12'
      ? 'MMM DD, YYYY, h:mm A'
      : 'MMM DD, YYYY, HH:mm',
  );

/** How an invitation stands that its writer has not answered with a bid. */
export function WritersInviteStates({ bid }: { bid: OrderBid }) {
  const line = lineOf(bid);
  return (
    <View style={{ gap: 4 }}>
      {line && <BadgedLine {...line} />}
      {bid.create_date && (
        <AppText size={12} tone="second">
          {translate('ORDER_BIDDING_ITEM.INVITE_SENT')}: {sentAt(bid.create_date)}
        </AppText>
      )}
    </View>
  );
}
