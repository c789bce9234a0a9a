import { useRef, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { SortAndFilterButtons } from '@/ui/filters/SortAndFilterButtons';
import { SortSheet } from '@/ui/filters/SortSheet';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { FilterReviews, type RateChoice } from './FilterReviews';
import type { useReviewRates } from './useReviewRates';
import type { useReviews } from './useReviews';

interface ReviewToolsProps {
  reviews: ReturnType<typeof useReviews>;
  rates: ReturnType<typeof useReviewRates>;
}

/** Sorts a writer's reviews, or narrows them to one mark. */
export function ReviewTools({ reviews, rates }: ReviewToolsProps) {
  const sheet = useRef<SheetHandle>(null);
  const [isFilter, setFilter] = useState(false);
  const { comments_on_top, rate } = reviews.order;

  const open = (filter: boolean) => {
    setFilter(filter);
    sheet.current?.present();
  };
  const close = () => sheet.current?.dismiss();
  const openFilter = () => {
    open(true);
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
        pressSort={() => open(false)}
        pressFilter={openFilter}
      />
      <AppBottomSheet bottomSheetRef={sheet}>
        {isFilter && !rates.rates && <FooterLoader />}
        {isFilter && rates.rates && (
          <FilterReviews data={rates.rates} filterProps={rate} apply={choose} close={close} />
        )}
        {!isFilter && (
          <SortSheet
            sortType="reviews"
            defaultSort={comments_on_top}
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
