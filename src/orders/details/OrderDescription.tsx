import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { useFrames } from '@/core/live/useFrames';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { tryAgain } from '@/core/tryAgain';
import { Button } from '@/ui/button/Button';
import { confirm } from '@/ui/confirm';
import { FadedFoot } from '@/ui/FadedFoot';
import { PagedList } from '@/ui/lists/PagedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { AppText } from '@/ui/text/AppText';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { DescriptionEntry } from './DescriptionEntry';
import {
  commentUnderWay,
  findComment,
  isNewestFirst,
  newestDate,
  sendComment,
} from './sendComment';
import { UnsentComment } from './UnsentComment';
import { useKeptText } from './useKeptText';

/** Stands for the id of a comment that the list does not have yet. */
const UNSENT = -Infinity;
const RETRY_MS = 5000;

/** The instructions of an order and what the customer has added to them. */
export function OrderDescription({ order }: { order: Order }) {
  const { id, description } = order;
  const { isCustomer } = useUser();
  const comments = usePagedList(() => Orders.getOrderComments(id), { isLive: true });
  const { pager, rows = [] } = comments;
  /** A comment that was still being sent when the page was last left. */
  const [earlier] = useState(() => commentUnderWay(id));
  const [isSending, setSending] = useState(earlier !== undefined);
  /** The date of the newest comment before the unsent one. */
  const [since, setSince] = useKeptText(`commentBefore${id}`);
  const [unsent, setUnsent] = useKeptText(`unsentComment${id}`);
  /** What was typed and not applied. */
  const [typed, setTyped] = useKeptText(`typedComment${id}`);

  useFrames('order', ({ event, object }) => {
    if (event === 'new' && object?.id === id) void pager.refresh();
  });

  const end = async (isSent: boolean) => {
    if (isSent) {
      // It stands there as it was written until the list has it.
      if (!(await pager.refresh())) return void tryAgain(() => void end(true), RETRY_MS);
      setUnsent('');
    }
    setSending(false);
  };
  const followEarlier = useEffectEvent(() => void earlier?.then(end));
  useEffect(() => followEarlier(), []);
  const hasArrived = findComment(rows, unsent, since) !== undefined;
  useChangeEffect(() => hasArrived && setUnsent(''), [hasArrived]);

  const addComment = (text: string) => {
    const isSentAgain = text === unsent;
    const { data } = pager.state;
    setSending(true);
    setUnsent(text);
    // Comments that could not be read yet are older, too, and one may have the same words.
    if (!isSentAgain) setSince(data ? newestDate(data.objects) : new Date().toISOString());
    void sendComment(id, text, isSentAgain ? since : undefined).then(end);
  };
  const openEditor = () =>
    navigate('DescriptionModal', {
      value: typed || unsent,
      changed: setTyped,
      onGoBack: (_field, text) => {
        setTyped('');
        addComment(text);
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
        setUnsent('');
        setTyped('');
      },
    );

  const takesComments = isCustomer && Orders.isInProgress(order);
  const shown = rows.map((comment, index) => ({ ...comment, id: comment.id ?? -index }));
  if (unsent) {
    const own = { id: UNSENT, sender: null, text: unsent };
    shown.splice(isNewestFirst(rows) ? 0 : rows.length, 0, own);
  }
  const unsentComment = (
    <UnsentComment
      text={unsent}
      isSending={isSending}
      sendAgain={() => addComment(unsent)}
      drop={askToDrop}
    />
  );
  return (
    <View style={styles.page}>
      <PagedList
        list={{ ...comments, rows: comments.rows && shown }}
        inSight={unsent && String(UNSENT)}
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
          item.id === UNSENT ? unsentComment : <DescriptionEntry {...item} />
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
