import { StyleSheet, View } from 'react-native';
import { AccountCard } from '@/account/AccountCard';
import { useBalance } from '@/core/billing/useBalance';
import { openOrderChat } from '@/core/chats/openChat';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { CountBadge } from '@/ui/filters/CountBadge';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ContractBlockComponentCustomer } from './ContractBlockComponentCustomer';
import { ContractBlockComponentWriter } from './ContractBlockComponentWriter';

/** The other party, buttons to the order's details and chat, and the figures of the contract. */
export function ContractHeader({ order }: { order: Order }) {
  const { isWriter, isCustomer } = useUser();
  const { customer, executor, new_comments = 0, new_customer_files = 0, chat_info: chat } = order;
  // Keeps the balance up to date for `askToUndo`, which checks whether it is high enough.
  useBalance();

  const openProfile = () => {
    if (!isWriter && executor) {
      navigate('OrderWriterScreen', { id: executor.id, invite: false, fromList: true });
    }
    if (isWriter && customer) {
      navigate('BiddingProfileScreen', { profile: customer, id: customer.id, hideEdit: true });
    }
  };

  return (
    <>
      <View style={styles.section}>
        <AppText heading size={16} weight="semibold">
          Your {isCustomer ? 'writer' : 'customer'}
        </AppText>
        <AccountCard
          profile={isWriter ? customer : executor}
          writer={!isWriter}
          emitPress={openProfile}
        />
        <View style={styles.ways}>
          <Way
            text={translate('ORDER_WITH_CONTACT.ORDER_DETAILS')}
            news={isWriter ? new_comments + new_customer_files : 0}
            open={() => navigate('DetailsScreen', { order })}
          />
          <Way
            text={translate('ORDER_WITH_CONTACT.CHAT')}
            news={chat?.unread_messages ?? 0}
            open={() => openOrderChat(order)}
            isClosed={!chat}
          />
        </View>
      </View>
      {isWriter ? (
        <ContractBlockComponentWriter order={order} />
      ) : (
        <ContractBlockComponentCustomer order={order} />
      )}
    </>
  );
}

interface WayProps {
  text: string;
  /** The number of new items behind the button. */
  news: number;
  open: () => void;
  isClosed?: boolean;
}

function Way({ text, news, open, isClosed = false }: WayProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <PressableScale
      handlePress={open}
      disabled={isClosed}
      style={[styles.way, baseStyles.bgUI7, isClosed && styles.closed]}
    >
      <AppText size={16} lines={2} center style={styles.text}>
        {text}
      </AppText>
      {news > 0 && <CountBadge>{news}</CountBadge>}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  ways: { flexDirection: 'row', gap: 8 },
  way: {
    flex: 1,
    minHeight: 48,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  text: { flexShrink: 1 },
  closed: { opacity: 0.6 },
});
