import { handleError } from '@/core/failures/errorHandler';
import type { ListValues } from '@/ui/filters/listValues';
import { SortAndFilterButtons } from '@/ui/filters/SortAndFilterButtons';
import { SortSheet } from '@/ui/filters/SortSheet';
import { useSortOrFilterSheet } from '@/ui/filters/useSortOrFilterSheet';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { AppBottomSheet } from '@/ui/sheet/AppBottomSheet';
import { FilterReviews, type RateChoice } from './FilterReviews';
import type { useReviewRates } from './useReviewRates';
import type { useReviews } from './useReviews';

const SORTS: ListValues = {
  parameter: 'comments_on_top',
  rows: { 'WRITER.NEWEST_ON_TOP': false, 'WRITER.WITH_COMMENTS': true },
};

interface ReviewToolsProps {
  reviews: ReturnType<typeof useReviews>;
  rates: ReturnType<typeof useReviewRates>;
}

/** Sorts a writer's reviews, or narrows them to one mark. */
export function ReviewTools({ reviews, rates }: ReviewToolsProps) {
  const { sheet, isFilter, openSort, openFilter, close } = useSortOrFilterSheet();
  const { comments_on_top, rate } = reviews.order;

  const showFilter = () => {
    openFilter();
    if (rates.rates) return;
    rates.load().catch((failure: unknown) => {
      close();
      handleError(failure);
    });
  };
  const choose = ({ rate: chosen }: RateChoice) =>
    void reviews.rearrange(chosen === undefined ? undefined : { rate: chosen });

  return (
    <>
      <SortAndFilterButtons
        reviews
        sortUsed={!comments_on_top}
        availableFilterCount={rate === undefined ? 0 : 1}
        pressSort={openSort}
        pressFilter={showFilter}
      />
      <AppBottomSheet bottomSheetRef={sheet}>
        {isFilter && !rates.rates && <FooterLoader />}
        {isFilter && rates.rates && (
          <FilterReviews data={rates.rates} filterProps={rate} apply={choose} close={close} />
        )}
        {!isFilter && (
          <SortSheet
            sorts={SORTS}
            inForce={comments_on_top}
            apply={(choice) =>
              void reviews.rearrange({ comments_on_top: choice.comments_on_top === true })
            }
            close={close}
          />
        )}
      </AppBottomSheet>
    </>
  );
}
