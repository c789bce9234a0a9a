import { useEffect } from 'react';
import { UserAuthProvider, useUser } from '@/core/contexts/user';
import type { User } from '@/core/records/user';
import { FilterButton } from '@/ui/filters/FilterButton';
import { OptionRow } from '@/ui/filters/OptionRow';
import { SortAndFilterBar } from '@/ui/filters/SortAndFilterBar';
import { SortAndFilterButtons } from '@/ui/filters/SortAndFilterButtons';
import { Sample } from '../Sample';

const ignore = () => {};

/** Tells the widgets around it that a customer is signed in. */
function Customer() {
  const { user, setCurrentUser } = useUser();
  useEffect(() => {
    if (!user) setCurrentUser({ id: 1, role: 'customer' } as User);
  }, [user, setCurrentUser]);
  return null;
}

/** What stands above lists, and the rows of lists. */
export function Lists() {
  return (
    <>
      <Sample wide title="Above a writer's lists">
        <SortAndFilterBar status="available" defaultSort="new_first" availableFilterCount={0} />
        <SortAndFilterBar
          status="available"
          defaultSort="urgency"
          sortUsed
          availableFilterCount={3}
        />
        <SortAndFilterBar status="bidding" filterUsed availableFilterCount={0} />
      </Sample>
      <UserAuthProvider>
        <Customer />
        <Sample wide title="Above a customer's lists">
          <SortAndFilterBar status="opened" defaultSort="-create_date" />
          <SortAndFilterBar status="opened" defaultSort="deadline" sortUsed />
          <SortAndFilterBar status="invite_writers" sortUsed availableFilterCount={1} />
          <FilterButton applied={false} label="Subject" pressed={ignore} />
          <FilterButton applied countBadge={1} label="Subject" pressed={ignore} />
        </Sample>
      </UserAuthProvider>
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
