import { ListNoItems } from '@/ui/illustrations';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { NotLoaded } from '@/ui/NotLoaded';
import type { useReviews } from './useReviews';

/** What the list of reviews shows while it has none. */
export function NoReviews({ reviews }: { reviews: ReturnType<typeof useReviews> }) {
  if (reviews.rows) {
    return (
      <ListNoItems
        type="reviews"
        text1="WRITER.NOTHING_HERE"
        text2="WRITER.EXPERT_NOT_HAVE_REVIEW"
        resZero={reviews.order.rate !== undefined}
      />
    );
  }
  return reviews.hasFailed ? (
    <NotLoaded title="The reviews could not be loaded" retry={reviews.load} />
  ) : (
    <FooterLoader />
  );
}
