import { useRef, useState } from 'react';
import type { ReviewRate } from '@/core/records/writer';
import { translate } from '@/core/texts';
import { FilterSheet } from '@/ui/filters/FilterSheet';
import { ResetButton } from '@/ui/filters/ResetButton';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useCloseThis } from '@/ui/sheet/useCloseThis';
import { RatesFilterItem } from './RatesFilterItem';

const APPLY_DELAY_MS = 500;

/** The mark of the reviews to show; without `rate`, all are shown. */
export type RateChoice = { rate?: number; isSort: false };

interface FilterReviewsProps {
  data: ReviewRate[];
  /** The mark in force. */
  filterProps?: number;
  apply: (choice: RateChoice) => void;
  close: () => void;
}

/** The sheet that narrows a writer's reviews to one mark. */
export function FilterReviews({ data, filterProps, apply, close }: FilterReviewsProps) {
  const closeThis = useCloseThis(close);
  const [marked, setMarked] = useState(filterProps);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const choose = (rate?: number) => {
    easeOnIOS();
    setMarked(rate);
    // The last tap counts when there were several.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      apply(rate === undefined ? { isSort: false } : { rate, isSort: false });
      closeThis();
    }, APPLY_DELAY_MS);
  };

  return (
    <FilterSheet
      title={translate('ORDERS.FILTER_BY')}
      end={
        marked !== undefined && (
          <ResetButton label={translate('Reset')} pressed={() => choose(undefined)} />
        )
      }
    >
      {data.map((rate) => (
        <RatesFilterItem
          key={rate.value}
          item={{ ...rate, selected: rate.value === marked }}
          pressed={({ value }) => choose(value)}
        />
      ))}
    </FilterSheet>
  );
}
