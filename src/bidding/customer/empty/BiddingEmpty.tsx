import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/records/order';
import { type TextKey, translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { PageFoot } from '@/ui/PageFoot';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { ALL, type BidsTab } from '../bidsTab';
import { navigateToInviteWritersBidding } from '../navigateToBid';
import * as Pictures from './bidPictures';
import { askForSimilarOrder } from './similarOrder';
import { WaitingHint } from './WaitingHint';

interface EmptyState {
  title: TextKey;
  text?: TextKey;
  light: ReactNode;
  dark: ReactNode;
}

const search = {
  light: <Pictures.OrderSearchIllustrationLight />,
  dark: <Pictures.OrderSearchIllustrationDark />,
};
const locked = {
  light: <Pictures.OrderLockedIllustrationLight />,
  dark: <Pictures.OrderLockedIllustrationDark />,
};

const states = {
  all: { title: 'ASSIGN.ORDER_RECEIVED', text: 'ASSIGN.OUR_EXPERTS', ...search },
  shortlist: {
    title: 'ASSIGN.APPLICANTS_LIST',
    text: 'ASSIGN.SUITABLE_WRITERS',
    light: <Pictures.ShortlistIllustrationLight />,
    dark: <Pictures.ShortlistIllustrationDark />,
  },
  invites: { title: 'ASSIGN.NO_INVITATIONS', text: 'ASSIGN.YOU_CAN_MARK', ...search },
  locked: { title: 'ASSIGN.PRIVATE_ORDER_TITLE', text: 'ASSIGN.PRIVATE_ORDER_TEXT', ...locked },
  canceled: { title: 'ASSIGN.ORDER_CANCELED', ...locked },
} satisfies Record<string, EmptyState>;

const byTab = ['all', 'shortlist', 'invites'] as const;

/** Why a list of bids has no rows. */
function emptyState({ status, is_private }: Order, tab: BidsTab): keyof typeof states {
  if (status !== 'BIDDING') return 'canceled';
  return tab === ALL && is_private ? 'locked' : byTab[tab];
}

interface BiddingEmptyProps {
  order: Order;
  selectedTab: BidsTab;
  setOrderToPublic: () => void;
}

/** Stands in place of the bids, and says what to do. */
export function BiddingEmpty({ order, selectedTab, setOrderToPublic }: BiddingEmptyProps) {
  const { dark } = useThemeStyles();
  const name = emptyState(order, selectedTab);
  const state: EmptyState = states[name];
  const date = order.status_change_date;
  return (
    <View style={styles.page}>
      <View style={styles.told}>
        {dark ? state.dark : state.light}
        <View style={styles.texts}>
          <AppText heading size={16} weight="semibold" center>
            {translate(state.title)}
          </AppText>
          {state.text && (
            <AppText tone="second" center>
              {translate(state.text)}
            </AppText>
          )}
        </View>
        {name === 'all' && date && <WaitingHint key={date} since={date} />}
      </View>
      <PageFoot>
        {name === 'canceled' ? (
          <View style={styles.canceled}>
            <AppText center>
              {translate('REASON')}: {order.last_cancellation?.cancellation_type?.name}
            </AppText>
            <Button
              size={48}
              color="gray"
              txt={translate('ORDERS.CREATE_SIMILAR')}
              pressed={() => askForSimilarOrder(order)}
            />
          </View>
        ) : (
          <Button
            size={48}
            color="primary"
            txt={translate(name === 'locked' ? 'ASSIGN.SWITCH_TO_PUBLIC' : 'ASSIGN.INVITE_WRITERS')}
            pressed={
              name === 'locked' ? setOrderToPublic : () => navigateToInviteWritersBidding(order)
            }
          />
        )}
      </PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  told: { alignItems: 'center', gap: 16, paddingTop: 32, paddingHorizontal: 16 },
  texts: { gap: 8, maxWidth: 480 },
  canceled: { gap: 38 },
});
