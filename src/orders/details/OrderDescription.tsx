import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { useFrames } from '@/core/live/useFrames';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { confirm } from '@/ui/confirm';
import { FadedFoot } from '@/ui/FadedFoot';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { AppText } from '@/ui/text/AppText';
import { DescriptionEntry } from './DescriptionEntry';
import { isNewestFirst } from './sendComment';
import { UnsentComment } from './UnsentComment';
import { useKeptText } from './useKeptText';
import { useNewComment } from './useNewComment';

/** Stands for the id of a comment that the list does not have yet. */
const NEWEST = -Infinity;

/** The instructions of an order and what the customer has added to them. */
export function OrderDescription({ order }: { order: Order }) {
  const { id, description } = order;
  const { isCustomer } = useUser();
  const comments = usePagedList(() => Orders.getOrderComments(id), { isLive: true });
  const { pager, rows = [] } = comments;
  const { unsent, sent, isSending, send, drop } = useNewComment(id, pager);
  /** The text that was typed in the editor and left without "Apply". */
  const [typed, setTyped] = useKeptText(`typedComment${id}`);

  useFrames('order', ({ event, object }) => {
    if (event === 'new' && object?.id === id) void pager.refresh();
  });

  const openEditor = () =>
    navigate('DescriptionModal', {
      value: typed || unsent,
      changed: setTyped,
      onGoBack: (_field, text) => {
        setTyped('');
        send(text);
      },
    });
  const askToDrop = () =>
    confirm(
      {
        title: 'Delete this comment?',
        text: 'It has not been sent to the writer.',
        yes: translate('DELETE'),
        destructive: true,
      },
      () => {
        drop();
        setTyped('');
      },
    );

  const takesComments = isCustomer && Orders.isInProgress(order);
  const unsentComment = (
    <UnsentComment
      text={unsent}
      isSending={isSending}
      sendAgain={() => send(unsent)}
      drop={askToDrop}
    />
  );
  const shown = rows.map((comment, index) => ({ ...comment, id: comment.id ?? -index }));
  const own = unsent || sent;
  if (own) {
    const entry = { id: NEWEST, sender: null, text: own };
    shown.splice(isNewestFirst(rows) ? 0 : rows.length, 0, entry);
  }
  return (
    <View style={styles.page}>
      <PagedList
        list={{ ...comments, rows: comments.rows && shown }}
        inSight={own && String(NEWEST)}
        failed="The comments could not be loaded"
        ListHeaderComponent={
          description ? (
            <DescriptionEntry sender={{ nickname: 'Description' }} text={description} />
          ) : null
        }
        ListEmptyComponent={
          description ? null : (
            <View style={styles.empty}>
              <AppText tone="second" center>
                There are no instructions yet
              </AppText>
            </View>
          )
        }
        renderItem={({ item }) =>
          unsent && item.id === NEWEST ? unsentComment : <DescriptionEntry {...item} />
        }
        ListFooterComponent={comments.failure && unsent ? unsentComment : null}
        contentContainerStyle={styles.rows}
      />
      {takesComments && (
        <FadedFoot>
          <Button
            size={48}
            color="primary"
            txt={translate('ORDER_DETAILS.ORDER_ADD_COMMENT')}
            loading={isSending}
            pressed={openEditor}
          />
        </FadedFoot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingBottom: 32 },
  empty: { padding: 32 },
});
