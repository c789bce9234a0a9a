import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import type { Writer } from '@/core/records/writer';
import { translate } from '@/core/texts';
import { useWriterMarks } from '@/core/writers/marks';
import { markBlocked, toggleFavourite } from '@/core/writers/writerActions';
import { confirm } from '@/ui/confirm';
import { useLeave } from '@/ui/navigation/useLeave';
import { useWork } from '@/ui/useWork';
import { useLocalChanges } from '@/writers/useLocalChanges';
import { markFor } from './markFor';

const TELL_DELAY_MS = 500;

const offers = {
  blocked: {
    title: 'REVIEW_CREATE.BLOCK_WRITER',
    question: 'REVIEW_CREATE.CONFIRM_BLOCK',
    answer: 'REVIEW_CREATE.BLOCK_WRITER',
    carryOut: ({ id }: Writer) => markBlocked(id, true),
  },
  favourite: {
    title: 'REVIEW_CREATE.ADD_TO_FAVORITES',
    question: 'REVIEW_CREATE.CONFIRM_FAVORITE',
    answer: 'REVIEW_CREATE.ADD',
    carryOut: toggleFavourite,
  },
} as const;

/** An order has one review. An earlier try may have posted it, though its answer was lost. */
async function postReview(id: number, rating: number, text: string) {
  const { review } = await Orders.getOrder(id);
  return review ? Orders.editRate(review.id, rating, text) : Orders.createReview(id, rating, text);
}

/** Posts the review of an order's writer, or changes it. */
export function usePostReview({ id, executor }: Order) {
  const leave = useLeave();
  const { isBusy, run } = useWork();
  // Kept up to date, so that a second try after a failure does not mark the writer again.
  const [writer, changeWriter] = useLocalChanges(executor ?? undefined);
  useWriterMarks(({ writer: marked, marks }) => {
    if (marked === writer?.id) changeWriter(marks);
  });

  const send = async (rating: number, text: string, mark?: () => Promise<void>) => {
    // The server may leave out blanks around the text.
    const isPosted = ({ review: now }: Order) =>
      now?.rate_value === rating && now.review_comment.trim() === text.trim();
    const isDone = await run(async () => {
      await mark?.();
      await changeOrder(id, () => postReview(id, rating, text), isPosted);
    });
    if (!isDone) return;
    leave();
    await later(TELL_DELAY_MS);
    appEvents.emit('updateOrder', id);
  };

  /** When the customer does not want the writer marked, the review is not posted. */
  const post = (rating: number, text: string) => {
    if (!writer || isBusy) return;
    const mark = markFor(rating, writer);
    if (!mark) return void send(rating, text);
    const { title, question, answer, carryOut } = offers[mark];
    const asked = {
      title: translate(title),
      text: translate(question),
      yes: translate(answer),
      no: translate('REVIEW_CREATE.CANCEL'),
    };
    confirm(asked, () => send(rating, text, () => carryOut(writer)));
  };

  return { isPosting: isBusy, post };
}
