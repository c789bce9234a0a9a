import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { View } from 'react-native';
import { Billing } from '@/core/billing';
import { Badges } from '@/core/live/badges';
import { useValue } from '@/core/live/useValue';
import type { UserBlock } from '@/core/records/account';
import type { User } from '@/core/records/user';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { MenuRow } from '../MenuRow';
import { CountPill } from './CountPill';
import { menuEntries, type MenuFigure } from './menuEntries';
import { useMessageCount } from './useMessageCount';

interface AccountMenuProps {
  user: User;
  /** Null until the server has answered. */
  block: UserBlock | null;
}

/** Whatever the user's role can open from the account. */
export function AccountMenu({ user, block }: AccountMenuProps) {
  const isAppCut = useRemoteSwitch('app_cut');
  const hasFeedbackBoard = useFeatureIsOn('sleekplan');
  const messages = useMessageCount();
  const notifications = useValue(Badges.notifications);
  const viewer = { user, isAppCut, hasFeedbackBoard };

  const figures: Record<MenuFigure, React.ReactNode> = {
    balance: block && <AppText size={18}>{Billing.inDollars(block.balance)}</AppText>,
    position: <CountPill count={block?.position_in_rating} />,
    notifications: <CountPill count={notifications} />,
    messages: <CountPill count={messages} />,
  };

  return (
    <View>
      {menuEntries
        .filter(({ isShown }) => isShown?.(viewer) ?? true)
        .map(({ icon, text, figure, isLocked, open }, place) => (
          <MenuRow
            key={text}
            imageName={icon}
            name={translate(text)}
            endContent={figure && figures[figure]}
            lockStatus={isLocked?.(viewer)}
            withoutBorderTop={place === 0}
            press={() => void open(viewer)}
          />
        ))}
    </View>
  );
}
