/*
 * Shows the current line spacing on a tab that opens a bottom sheet with the two choices. The
 * component keeps no spacing of its own: a pick goes to the owner through choose and comes back as
 * the space prop, which sets both the tab's text and the selected card.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { useHaptic } from '@/ui/motion/useHaptic';
import { SimpleSelectCard } from '@/ui/search/SimpleSelectCard';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { SelectorTab } from '../steps/SelectorTab';
import type { Space } from './sizeRules';

const HEIGHT = isIOS ? 155 : 195;

/**
 * The numbers are codes, not line counts: 1 is double and 2 is single. As a function it looks up
 * the texts at each render instead of once when the module loads.
 */
const spacings = (): { space: Space; title: string }[] => [
  { space: 1, title: translate('ORDER_QUANTITY.DOUBLE') },
  { space: 2, title: translate('ORDER_QUANTITY.SINGLE') },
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
  const chosen = space === 1 ? 'Double' : 'Single';

  // The sheet closes after a pick, also when the spacing that is already set is picked again.
  const pick = (picked: { space: Space }) => {
    choose(picked.space);
    tap();
    sheet.current?.dismiss();
  };
  return (
    <View style={styles.block}>
      <AppText size={12} tone="second">
        {caption}
      </AppText>
      <SelectorTab
        label={caption}
        item={{}}
        selected={chosen}
        onPress={() => sheet.current?.present()}
      />
      <AppBottomSheet bottomSheetRef={sheet} snap={HEIGHT}>
        <View accessibilityRole="radiogroup">
          {spacings().map((item) => (
            <SimpleSelectCard
              key={item.space}
              newForm
              item={item}
              isSelected={item.space === space}
              select={pick}
            />
          ))}
        </View>
      </AppBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
