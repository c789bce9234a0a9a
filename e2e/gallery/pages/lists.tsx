import { FilterButton } from '@/ui/filters/FilterButton';
import { OptionRow } from '@/ui/filters/OptionRow';
import { SortAndFilterBar } from '@/ui/filters/SortAndFilterBar';
import { SortAndFilterButtons } from '@/ui/filters/SortAndFilterButtons';
import { Sample } from '../Sample';

const ignore = () => {};
const both = { sortPressed: ignore, filterPressed: ignore };

/** What stands above lists, and the rows of lists. */
export function Lists() {
  return (
    <>
      <Sample wide title="Above lists">
        <SortAndFilterBar {...both} availableFilterCount={0} />
        <SortAndFilterBar {...both} sortUsed availableFilterCount={3} />
        <SortAndFilterBar filterPressed={ignore} filterUsed availableFilterCount={0} />
        <SortAndFilterBar sortPressed={ignore} sortTitle="Date (Descending)" />
        <SortAndFilterBar sortPressed={ignore} sortTitle="Deadline (Ascending)" sortUsed />
        <FilterButton applied={false} label="Subject" pressed={ignore} />
        <FilterButton applied countBadge={1} label="Subject" pressed={ignore} />
      </Sample>
      <Sample wide title="Above transactions and reviews">
        <SortAndFilterButtons pressSort={ignore} pressFilter={ignore} availableFilterCount={2} />
        <SortAndFilterButtons pressSort={ignore} pressFilter={ignore} reviews sortUsed />
      </Sample>
      <Sample wide title="Rows">
        <OptionRow item={{ text: 'Early deadline', selected: true }} pressed={ignore} />
        <OptionRow item={{ text: 'Late deadline' }} pressed={ignore} />
        <OptionRow item={{ text: 'Late deadline', busy: true }} pressed={ignore} />
        <OptionRow
          arrow="multi"
          item={{ text: 'English', country: 'GB', selected: true }}
          pressed={ignore}
        />
        <OptionRow arrow="multi" item={{ text: 'العربية', country: 'EG' }} pressed={ignore} />
        <OptionRow
          arrow="multi"
          item={{ text: 'A subject whose name is much longer than a row' }}
          pressed={ignore}
        />
        <OptionRow
          arrow="multi"
          item={{ label: 'A subject whose name is much longer than a row and is shown whole' }}
          pressed={ignore}
        />
        <OptionRow
          arrow="single"
          type="single"
          extraBadgeValue="all"
          item={{ text: 'Orders type' }}
          pressed={ignore}
        />
        <OptionRow
          arrow="single"
          type="single"
          extraBadgeValue="hidden"
          item={{ text: 'Orders type' }}
          pressed={ignore}
        />
        <OptionRow
          arrow="single"
          type="multi"
          extraBadgeValue={[3, 17, 20]}
          item={{ text: 'Subject' }}
          pressed={ignore}
        />
        <OptionRow
          arrow="single"
          budgetMin="50"
          budgetMax="100"
          item={{ name: 'budget', text: 'Budget' }}
          pressed={ignore}
        />
      </Sample>
    </>
  );
}
