import { useRef, useState } from 'react';
import { handleError } from '@/core/errorHandler';
import { SortBtnsTransactions } from '@/ui/filters/SortBtnsTransactions';
import { SortComponent } from '@/ui/filters/SortComponent';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { FilterReviews } from './FilterReviews';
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
  const openFilter = async () => {
    try {
      if (!rates.rates) await rates.load();
      open(true);
    } catch (failure) {
      handleError(failure);
    }
  };
  const close = () => sheet.current?.dismiss();

  return (
    <>
      <SortBtnsTransactions
        reviews
        sortUsed={!comments_on_top}
        availableFilterCount={rate === undefined ? 0 : 1}
        pressSort={() => open(false)}
        pressFilter={() => void openFilter()}
      />
      <AppBottomSheet bottomSheetRef={sheet}>
        {isFilter ? (
          <FilterReviews
            data={rates.rates ?? []}
            filterProps={rate}
            apply={(choice) =>
              void reviews.rearrange(choice.rate === undefined ? undefined : { rate: choice.rate })
            }
            close={close}
          />
        ) : (
          <SortComponent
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
