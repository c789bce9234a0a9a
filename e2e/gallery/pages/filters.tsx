import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { UserAuthProvider, useUser } from '@/core/contexts/user';
import type { User } from '@/core/records/user';
import { NewFilterBottomSheet } from '@/ui/filters/NewFilterBottomSheet';
import { NewFilterButton } from '@/ui/filters/NewFilterButton';
import { SingleFilters } from '@/ui/filters/SingleFilters';
import { SortBtnComponent } from '@/ui/filters/SortBtnComponent';
import { SortBtnsTransactions } from '@/ui/filters/SortBtnsTransactions';
import { SortComponent } from '@/ui/filters/SortComponent';
import { SortItem } from '@/ui/filters/SortItem';
import { WriterFilter } from '@/ui/filters/WriterFilter';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { directory } from '../../../backend/seed/directory';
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

export function Filters() {
  return (
    <>
      <Sample title="Above a writer's lists">
        <View style={styles.wide}>
          <SortBtnComponent status="available" defaultSort="new_first" availableFilterCount={0} />
          <SortBtnComponent
            status="available"
            defaultSort="urgency"
            sortUsed
            availableFilterCount={3}
          />
          <SortBtnComponent status="bidding" filterUsed availableFilterCount={0} />
        </View>
      </Sample>
      <UserAuthProvider>
        <Customer />
        <Sample title="Above a customer's lists">
          <View style={styles.wide}>
            <SortBtnComponent status="opened" defaultSort="-create_date" />
            <SortBtnComponent status="opened" defaultSort="deadline" sortUsed />
            <SortBtnComponent status="invite_writers" sortUsed availableFilterCount={1} />
            <NewFilterButton applied={false} label="Subject" pressed={ignore} />
            <NewFilterButton applied countBadge={1} label="Subject" pressed={ignore} />
          </View>
        </Sample>
      </UserAuthProvider>
      <Sample title="Above transactions and reviews">
        <View style={styles.wide}>
          <SortBtnsTransactions pressSort={ignore} pressFilter={ignore} availableFilterCount={2} />
          <SortBtnsTransactions pressSort={ignore} pressFilter={ignore} reviews sortUsed />
        </View>
      </Sample>
      <Sample title="Rows">
        <View style={styles.wide}>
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
        </View>
      </Sample>
    </>
  );
}

/** A sheet that is open, as high as its list asks for. */
function Opened({
  height,
  children,
}: {
  height: number | string;
  children: (sheet: SheetHandle | null) => ReactNode;
}) {
  const sheet = useRef<SheetHandle>(null);
  const [handle, setHandle] = useState<SheetHandle | null>(null);
  useEffect(() => {
    Constants.setDirectory(directory);
    setHandle(sheet.current);
    sheet.current?.present();
  }, []);
  return (
    <AppBottomSheet bottomSheetRef={sheet} snap={height}>
      {children(handle)}
    </AppBottomSheet>
  );
}

export const SortSheet = () => (
  <Opened height={370}>
    {() => <SortComponent sortType="available" defaultSort="new_first" apply={ignore} />}
  </Opened>
);

export const SortSheetShort = () => (
  <Opened height={200}>
    {(sheet) => (
      <SortComponent
        sortType="bidding_invite_list"
        defaultSort="rating"
        apply={ignore}
        close={() => sheet?.dismiss()}
      />
    )}
  </Opened>
);

export const FilterSheetSingle = () => (
  <Opened height={390}>
    {(sheet) => (
      <SortComponent
        sortType="bidding"
        defaultFilter="all"
        isFilter
        apply={ignore}
        closeFilter={() => sheet?.dismiss()}
      />
    )}
  </Opened>
);

const subjects = new SingleFilters(directory.subjects).getFilters().filters;

export const FilterSheetSubject = () => (
  <Opened height="90%">
    {() => (
      <NewFilterBottomSheet
        filterData={subjects}
        config={{ maxHeight: '85%', paramName: 'subjects', isMultiple: false, label: 'Subject' }}
        appliedRes={subjects.slice(1, 2).map(({ value }) => value)}
        apply={ignore}
      />
    )}
  </Opened>
);

export const FilterSheetSubjects = () => (
  <Opened height="90%">
    {() => (
      <NewFilterBottomSheet
        filterData={subjects}
        config={{ maxHeight: '85%', paramName: 'subjects', isMultiple: true, label: 'Subjects' }}
        appliedRes={subjects.slice(1, 3).map(({ value }) => value)}
        apply={ignore}
      />
    )}
  </Opened>
);

export const FilterSheetActivity = () => (
  <Opened height={435}>
    {(sheet) => (
      <WriterFilter
        mainFilter={false}
        filterProps={{ activity: 'this_week' }}
        setHeight={(height) => sheet?.snapToPosition(height)}
        close={ignore}
        applyAll={ignore}
        applyInvite={ignore}
      />
    )}
  </Opened>
);

export const FilterSheetWriters = () => (
  <Opened height={345}>
    {(sheet) => (
      <WriterFilter
        mainFilter
        filterProps={{ subjects: '4,7', activity: 'today' }}
        setHeight={(height) => sheet?.snapToPosition(height)}
        close={() => sheet?.dismiss()}
        applyAll={ignore}
        applyInvite={ignore}
      />
    )}
  </Opened>
);

export function FilterSheetOwnHeight() {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  return (
    <AppBottomSheet bottomSheetRef={sheet} enableDynamicSizing>
      <SortComponent
        sortType="transactions"
        defaultSort="amount"
        apply={ignore}
        close={() => sheet.current?.dismiss()}
      />
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ wide: { marginHorizontal: -16 } });
