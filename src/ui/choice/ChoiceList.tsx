import type { LegendListRef } from '@legendapp/list/react-native';
import type { ReactElement, ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { keyboardDismissMode } from '@/platform/touch/textInput';
import { LongList, type LongListProps } from '@/ui/lists/LongList';
import { AppText } from '@/ui/text/AppText';
import { ChoiceCard } from './ChoiceCard';
import type { ChoiceRow } from './choiceRows';

interface ChoiceListProps<Option> {
  rows: ChoiceRow<Option>[];
  isChosen: (option: Option) => boolean;
  choose: (option: Option) => void;
  /** Several can be chosen. */
  isMany?: boolean;
  pictureOf?: (option: Option) => ReactNode;
  /** The scroller of the sheet that the list stands in. */
  scroller?: LongListProps<ChoiceRow<Option>>['renderScrollComponent'];
  empty?: ReactElement;
  /** Kept free below the last row. */
  foot?: number;
  listRef?: Ref<LegendListRef>;
}

/** Options to choose from, on a page or in a sheet. */
export function ChoiceList<Option extends { title: string; text?: string }>({
  rows,
  isChosen,
  choose,
  isMany = false,
  pictureOf,
  scroller,
  empty,
  foot = 24,
  listRef,
}: ChoiceListProps<Option>) {
  return (
    <LongList
      ref={listRef}
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ option }) => (option ? 'option' : 'heading')}
      renderScrollComponent={scroller}
      maintainVisibleContentPosition={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      contentContainerStyle={{ paddingBottom: foot }}
      ListEmptyComponent={empty}
      renderItem={({ item: { option, heading } }) =>
        option ? (
          <ChoiceCard
            hasRadioMark={scroller !== undefined}
            isOneOfMany={isMany}
            item={option}
            picture={pictureOf?.(option)}
            isSelected={isChosen(option)}
            select={choose}
          />
        ) : (
          <AppText heading size={12} weight="semibold" tone="second" style={styles.heading}>
            {heading}
          </AppText>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  heading: { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 16 },
});
