import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { translate } from '@/core/texts';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { ApplyFooter } from './ApplyFooter';
import { FilterSheet } from './FilterSheet';
import {
  type ListValues,
  rowsOf,
  type SheetResult,
  type SheetRow,
  type SortValue,
} from './listValues';
import { OptionList } from './OptionList';

interface SingleValueFilterProps {
  values: ListValues;
  inForce?: SortValue;
  apply: (result: SheetResult) => void;
  close: () => void;
}

/** A filter sheet in which one value is chosen. */
export function SingleValueFilter({ values, inForce, apply, close }: SingleValueFilterProps) {
  const rows = rowsOf(values);
  const [marked, setMarked] = useState(inForce);
  const [saveDefault, setSaveDefault] = useState(true);

  const mark = ({ value }: SheetRow) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setMarked(value);
  };

  const applyMarked = () => {
    // A saved view may hold a value that is not offered any more.
    const row = rows.find(({ value }) => value === marked);
    if (row) apply({ [values.parameter]: row.value, isFilter: true, saveDefault });
    close();
  };

  return (
    <FilterSheet
      title={translate('ORDERS.FILTER_BY')}
      end={<SquareButton icon={svgList.close} label="Close" pressed={close} />}
    >
      <OptionList rows={rows} marked={[marked]} pressed={mark} />
      <ApplyFooter
        pressed={applyMarked}
        saveDefault={saveDefault}
        setSaveDefault={setSaveDefault}
      />
    </FilterSheet>
  );
}
