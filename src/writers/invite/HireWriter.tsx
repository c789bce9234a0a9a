import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { openNewOrder } from '@/orderForm/openNewOrder';
import { Button } from '@/ui/button/Button';
import { LongList } from '@/ui/lists/LongList';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { useLongTitle } from '@/ui/navigation/useLongTitle';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { InviteOptions } from './InviteOptions';
import type { InviteOption } from './InvitePicture';
import { OrderToInvite } from './OrderToInvite';
import { useNotInvited } from './useNotInvited';

/** Invites one writer to a new order, or to several that wait for bids. */
export default function HireWriter() {
  const { id, wr } = useParams<'HireSearchWriter'>();
  const { baseStyles } = useThemeStyles();
  const [option, choose] = useState<InviteOption>(1);
  const { orders, chosen, isSending, toggle, send } = useNotInvited(id);

  useLongTitle(`Invite: ${wr.nickname}`);

  return (
    <View style={[styles.screen, baseStyles.background]}>
      <RecordFrame of={orders} failed="Your orders could not be loaded">
        {({ objects }) => (
          <LongList
            data={option === 2 ? objects : []}
            keyExtractor={(order) => String(order.id)}
            contentContainerStyle={styles.page}
            ListHeaderComponent={
              <View style={styles.head}>
                <InviteOptions chosen={option} choose={choose} />
                {option === 1 ? (
                  <Button
                    size={48}
                    color="green"
                    txt={translate('DRAFT_ORDER.CREATE_NEW_ORDER')}
                    pressed={() => openNewOrder({ writer: id })}
                  />
                ) : (
                  <Button
                    size={48}
                    color="green"
                    txt={translate('DRAFT_ORDER.SEND_INVITATION')}
                    disabled={chosen.length === 0}
                    pressed={send}
                  />
                )}
              </View>
            }
            renderItem={({ item: order }) => (
              <View style={styles.row}>
                <OrderToInvite
                  order={order}
                  selected={chosen.includes(order.id)}
                  select={() => toggle(order.id)}
                />
              </View>
            )}
            ListEmptyComponent={
              option === 2 ? (
                <AppText center tone="second">
                  You have no open order without a bid of this writer. Create a new one to invite
                  this writer.
                </AppText>
              ) : null
            }
          />
        )}
      </RecordFrame>
      <LoadingOverlay shown={isSending} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: 16, paddingBottom: 90 },
  head: { gap: 16, paddingBottom: 16 },
  row: { paddingBottom: 8 },
});
