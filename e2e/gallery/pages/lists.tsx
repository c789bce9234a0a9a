import { useEffect } from 'react';
import { UserAuthProvider, useUser } from '@/core/contexts/user';
import type { User } from '@/core/records/user';
import { NewFilterButton } from '@/ui/filters/NewFilterButton';
import { SortBtnComponent } from '@/ui/filters/SortBtnComponent';
import { SortBtnsTransactions } from '@/ui/filters/SortBtnsTransactions';
import { SortItem } from '@/ui/filters/SortItem';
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
        <SortBtnComponent status="available" defaultSort="new_first" availableFilterCount={0} />
        <SortBtnComponent
          status="available"
          defaultSort="urgency"
          sortUsed
          availableFilterCount={3}
        />
        <SortBtnComponent status="bidding" filterUsed availableFilterCount={0} />
      </Sample>
      <UserAuthProvider>
        <Customer />
        <Sample wide title="Above a customer's lists">
          <SortBtnComponent status="opened" defaultSort="-create_date" />
          <SortBtnComponent status="opened" defaultSort="deadline" sortUsed />
          <SortBtnComponent status="invite_writers" sortUsed availableFilterCount={1} />
          <NewFilterButton applied={false} label="Subject" pressed={ignore} />
          <NewFilterButton applied countBadge={1} label="Subject" pressed={ignore} />
        </Sample>
      </UserAuthProvider>
      <Sample wide title="Above transactions and reviews">
        <SortBtnsTransactions pressSort={ignore} pressFilter={ignore} availableFilterCount={2} />
        <SortBtnsTransactions pressSort={ignore} pressFilter={ignore} reviews sortUsed />
      </Sample>
      <Sample wide title="Rows">
        <SortItem item={{ text: 'Early deadline', selected: true }} pressed={ignore} />
        <SortItem item={{ text: 'Late deadline' }} pressed={ignore} />
        <SortItem item={{ text: 'Late deadline', busy: true }} pressed={ignore} />
        <SortItem
          arrow="multi"
          item={{ text: 'English', country: 'GB', selected: true }}
          pressed={ignore}
        />
        <SortItem arrow="multi" item={{ text: 'العربية', country: 'EG' }} pressed={ignore} />
        <SortItem
          arrow="multi"
          item={{ text: 'A subject whose name is much longer than a row' }}
          pressed={ignore}
        />
        <SortItem
          arrow="multi"
          item={{ label: 'A subject whose name is much longer than a row and is shown whole' }}
          pressed={ignore}
        />
        <SortItem
          arrow="single"
          type="single"
          extraBadgeValue="all"
          item={{ text: 'Orders type' }}
          pressed={ignore}
        />
        <SortItem
          arrow="single"
          type="single"
          extraBadgeValue="hidden"
          item={{ text: 'Orders type' }}
          pressed={ignore}
        />
        <SortItem
          arrow="single"
          type="multi"
          extraBadgeValue={[3, 17, 20]}
          item={{ text: 'Subject' }}
          pressed={ignore}
        />
        <SortItem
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
