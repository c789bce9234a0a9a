import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SlidingSearch } from '@/ui/search/SlidingSearch';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { ChoiceList } from './ChoiceList';
import type { ChoiceRow } from './choiceRows';

interface ChoiceSheetProps<Option> {
  sheet: { readonly current: SheetHandle | null } & Ref<SheetHandle>;
  snap?: number | string;
  title: string;
  /** The lines for what is typed into the search field. */
  rowsFor: (search: string) => ChoiceRow<Option>[];
  hasSearch?: boolean;
  isChosen: (option: Option) => boolean;
  choose: (option: Option) => void;
}

/** A sheet to choose one of several options. It always opens with an empty search. */
export function ChoiceSheet<Option extends { title: string; text?: string }>({
  sheet,
  snap = '87%',
  ...content
}: ChoiceSheetProps<Option>) {
  return (
    <AppBottomSheet bottomSheetRef={sheet} snap={snap}>
      <Content {...content} close={() => sheet.current?.dismiss()} />
    </AppBottomSheet>
  );
}

interface ContentProps<Option> extends Omit<ChoiceSheetProps<Option>, 'sheet' | 'snap'> {
  close: () => void;
}

function Content<Option extends { title: string; text?: string }>({
  title,
  rowsFor,
  hasSearch = false,
  isChosen,
  choose,
  close,
}: ContentProps<Option>) {
  const scroller = useBottomSheetScrollableCreator();
  const [search, setSearch] = useState('');
  /** The tapped option, which is marked at once, while the sheet is still closing. */
  const [picked, setPicked] = useState<Option>();
  return (
    <View style={styles.sheet}>
      {hasSearch && (
        <SlidingSearch
          searchDisplay
          noAnimation
          withoutIcon
          onChangeText={(_text, typed) => setSearch(typed)}
        />
      )}
      <AppText heading size={16} weight="semibold" lines={1} style={styles.title}>
        {title}
      </AppText>
      <View style={[styles.list, hasSearch && styles.belowSearch]}>
        <ChoiceList
          scroller={scroller}
          rows={rowsFor(search)}
          isChosen={(option) => (picked ? option === picked : isChosen(option))}
          choose={(option) => {
            setPicked(option);
            choose(option);
            close();
          }}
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
});
