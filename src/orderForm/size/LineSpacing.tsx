import { useRef } from 'react';
import type { Space } from '@/core/orders/size/sizeRules';
import { translate } from '@/core/texts';
import { choiceRows } from '@/ui/choice/choiceRows';
import { ChoiceSheet } from '@/ui/choice/ChoiceSheet';
import { PickField } from '@/ui/input/PickField';
import { useHaptic } from '@/ui/motion/useHaptic';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';

const HEIGHT = 220;

const spacings = (): { value: Space; title: string }[] => [
  { value: 1, title: translate('ORDER_QUANTITY.DOUBLE') },
  { value: 2, title: translate('ORDER_QUANTITY.SINGLE') },
];

interface LineSpacingProps {
  space: Space;
  choose: (space: Space) => void;
}

/** The line spacing, picked in a sheet. */
export function LineSpacing({ space, choose }: LineSpacingProps) {
  const sheet = useRef<SheetHandle>(null);
  const tap = useHaptic('light');
  const caption = translate('DRAFT_ORDER.LINE_SPACING');
  return (
    <>
      <PickField
        caption="above"
        label={caption}
        value={translate(space === 1 ? 'DRAFT_ORDER.DOUBLE' : 'DRAFT_ORDER.SINGLE')}
        open={() => sheet.current?.present()}
      />
      <ChoiceSheet
        sheet={sheet}
        snap={HEIGHT}
        title={caption}
        rowsFor={() => choiceRows([{ options: spacings() }])}
        isChosen={({ value }) => value === space}
        choose={({ value }) => {
          choose(value);
          tap();
        }}
      />
    </>
  );
}
