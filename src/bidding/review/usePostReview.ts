import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Orders } from '@/orders/Orders';
import { showAlert } from '@/platform/alert';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';
import { useWriterMarks } from '@/writers/marks';
import { useHeld } from '@/writers/useHeld';
import { markBlocked, toggleFavourite } from '@/writers/writerActions';

const TELL_DELAY_MS = 500;

/** Posts the review of an order's writer, or changes it. */
export function usePostReview({ id, review, executor }: Order) {
  const leave = useLeave();
  const { isBusy, run } = useWork();
  // After a failure the review is posted again, while the writer is marked already.
  const [writer, changeWriter] = useHeld(executor ?? undefined);
  useWriterMarks(({ writer: marked, marks }) => {
    if (marked === writer?.id) changeWriter(marks);
  });

  const send = async (rating: number, text: string, mark?: () => Promise<void>) => {
    const isDone = await run(async () => {
      await mark?.();
      await (review
        ? Orders.editRate(review.id, rating, text)
        : Orders.createReview(id, rating, text));
    });
    if (!isDone) return;
    leave();
    await later(TELL_DELAY_MS);
    appEvents.emit('updateOrder');
  };

  /** Very good and very bad writers are remembered as such, or the review is not posted. */
  const post = (rating: number, text: string) => {
    if (!writer || isBusy) return;
    const cancel = { text: translate('REVIEW_CREATE.CANCEL'), style: 'cancel' as const };
    if (rating < 3 && !writer.is_blocked && !writer.is_favourite) {
      const title = translate('REVIEW_CREATE.BLOCK_WRITER');
      const block = () => send(rating, text, () => markBlocked(writer.id, true));
      showAlert(title, translate('REVIEW_CREATE.CONFIRM_BLOCK'), [
        cancel,
        { text: title, onPress: () => void block() },
      ]);
    } else if (rating >= 4 && !writer.is_favourite) {
      const add = () => send(rating, text, () => toggleFavourite(writer));
      showAlert(
        translate('REVIEW_CREATE.ADD_TO_FAVORITES'),
        translate('REVIEW_CREATE.CONFIRM_FAVORITE'),
        [cancel, { text: translate('REVIEW_CREATE.ADD'), onPress: () => void add() }],
      );
    } else {
      void send(rating, text);
    }
  };

  return { isPosting: isBusy, post };
}
