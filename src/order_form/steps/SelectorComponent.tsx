import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DirectoryEntry } from '@/core/records/directory';
import { FlashList } from '@/platform/flashList';
import { keyboardDismissMode } from '@/platform/textInput';
import { DropSearchInput } from '@/ui/search/DropSearchInput';
import { SimpleSelectCard } from '@/ui/search/SimpleSelectCard';
import { AppText } from '@/ui/text/AppText';
import type { OrderFormStep } from '../model/orderFormStep';
import { selectorRows } from './selectorRows';

/** An entry of the directory, or the title of a subject. */
export type Choice = DirectoryEntry | string | null;

interface SelectorComponentProps {
  data: OrderFormStep;
  title: string;
  directoryGroup?: OrderFormStep['directoryGroup'];
  directoryTypes?: DirectoryEntry[];
  selectValue?: Choice;
  pressSelect: (entry: DirectoryEntry) => void;
  close: () => void;
}

/** The content of a sheet in which an entry of the directory is picked. */
export function SelectorComponent({
  data: { flag },
  title,
  directoryGroup,
  directoryTypes,
  selectValue = null,
  pressSelect,
  close,
}: SelectorComponentProps) {
  const renderScroller = useBottomSheetScrollableCreator();
  const [search, setSearch] = useState('');
  const [marked, setMarked] = useState(selectValue);
  const hasSearch = flag !== 'number_of_sources';

  const isMarked = ({ value, title: entryTitle }: DirectoryEntry) =>
    typeof marked === 'string' ? marked === entryTitle : marked?.value === value;

  const select = (entry: DirectoryEntry) => {
    setMarked(flag === 'subject' ? entry.title : entry);
    pressSelect(entry);
    close();
  };

  return (
    <View style={styles.sheet}>
      {hasSearch && (
        <DropSearchInput searchDisplay noAnimation withoutIcon onChangeText={setSearch} />
      )}
      <AppText heading size={16} weight="semibold" lines={1} style={styles.title}>
        {title}
      </AppText>
      <View style={[styles.list, hasSearch && styles.belowSearch]}>
        <FlashList
          data={selectorRows(flag, directoryGroup, directoryTypes, search)}
          extraData={marked}
          keyExtractor={({ key }) => key}
          getItemType={({ entry }) => (entry ? 'entry' : 'heading')}
          renderScrollComponent={renderScroller}
          maintainVisibleContentPosition={{ disabled: true }}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={keyboardDismissMode}
          contentContainerStyle={{ paddingBottom: 24 }}
          renderItem={({ item: { entry, heading } }) =>
            entry ? (
              <SimpleSelectCard newForm item={entry} isSelected={isMarked(entry)} select={select} />
            ) : (
              <AppText heading size={12} weight="semibold" tone="second" style={styles.heading}>
                {heading}
              </AppText>
            )
          }
        />
      </View>
    </View>
  );
}

const TITLE_HEIGHT = 50;
const SEARCH_HEIGHT = 58;

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: { height: TITLE_HEIGHT, paddingTop: 8, paddingHorizontal: 16 },
  list: { flex: 1 },
  belowSearch: { marginTop: SEARCH_HEIGHT },
  heading: { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 16 },
});
