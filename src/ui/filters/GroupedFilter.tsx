import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { showProblem } from '@/core/failures/errorHandler';
import { translate } from '@/core/texts';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { ApplyFooter } from './ApplyFooter';
import {
  type FilterChoice,
  type FilterGroup,
  type FilterValue,
  isFiltered,
  noChoice,
  valuesOf,
} from './filterGroups';
import { FilterSheet } from './FilterSheet';
import { GroupValues } from './GroupValues';
import { OptionRow } from './OptionRow';
import { ResetButton } from './ResetButton';

const CLOSE_DELAY_MS = 1500;

interface GroupedFilterProps {
  groups: FilterGroup[];
  /** The values in force. */
  inForce: FilterChoice;
  /** Shows the switch that saves the filter for the next time; on unless given. */
  canSave?: boolean;
  /** The height in points of the list of groups after a group was applied, and after it was left. */
  heights: { applied: number; left: number };
  /** Asks the sheet around it for a height in points. */
  setHeight: (height: number) => void;
  close: () => void;
  /** Gets the values of all groups. */
  apply: (choice: FilterChoice, saveDefault: boolean) => void;
}

/** A filter of several groups: a list of them, and behind each row the values it offers. */
export function GroupedFilter({
  groups,
  inForce,
  canSave = true,
  heights,
  setHeight,
  close,
  apply,
}: GroupedFilterProps) {
  const [stored, setStored] = useState(inForce);
  /** The ticked values. "Apply" of their group moves them to `stored`. */
  const [marked, setMarked] = useState(inForce);
  const [isFirstFilter] = useState(() => !isFiltered(inForce, groups));
  const [open, setOpen] = useState<FilterGroup | null>(null);
  const [saveDefault, setSaveDefault] = useState(true);
  const [applying, setApplying] = useState(false);
  const closeThis = useEffectEvent(close);
  // The sheet stays open if the user opens a group or resets meanwhile.
  useEffect(() => {
    if (!applying) return;
    const timer = setTimeout(() => closeThis(), CLOSE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [applying]);

  const openGroup = (group: FilterGroup) => {
    easeOnIOS();
    setApplying(false);
    setOpen(group);
    setHeight(group.height);
  };
  const showList = (height: number) => {
    easeOnIOS();
    setOpen(null);
    setHeight(height);
  };
  const leaveGroup = () => {
    if (isFirstFilter) setMarked(stored);
    showList(heights.left);
  };
  const resetAll = () => {
    easeOnIOS();
    setApplying(false);
    setStored(noChoice(groups));
    setMarked(noChoice(groups));
  };
  const applyStored = () => {
    setApplying(true);
    apply(stored, saveDefault);
  };

  if (open) {
    const store = (values: FilterValue[], height: number) => {
      const problem = open.problem?.(values);
      if (problem) return showProblem(problem);
      setStored({ ...stored, [open.name]: values });
      setMarked({ ...marked, [open.name]: values });
      showList(height);
    };
    return (
      <GroupValues
        group={open}
        marked={valuesOf(marked, open)}
        setMarked={(values) => setMarked({ ...marked, [open.name]: values })}
        apply={(values) => store(values, heights.applied)}
        reset={() => store(open.none ?? [], heights.left)}
        back={leaveGroup}
      />
    );
  }
  const canReset = isFiltered(stored, groups);
  return (
    <FilterSheet
      title={translate('ORDERS.FILTER_BY')}
      end={canReset && <ResetButton label={translate('Reset_all')} pressed={resetAll} />}
    >
      <View>
        {groups.map((group) => {
          const values = valuesOf(stored, group);
          const badge = group.badge?.(values) ?? { type: 'multi', extraBadgeValue: values };
          return (
            <OptionRow
              key={group.name}
              item={{ name: group.name, text: group.title }}
              pressed={() => openGroup(group)}
              arrow="single"
              {...badge}
            />
          );
        })}
      </View>
      <ApplyFooter
        pressed={applyStored}
        saveDefault={saveDefault}
        setSaveDefault={canSave ? setSaveDefault : undefined}
        applying={applying}
      />
    </FilterSheet>
  );
}
