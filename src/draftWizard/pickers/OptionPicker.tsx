import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { useValue } from '@/core/live/useValue';
import type { DirectoryEntry } from '@/core/records/directory';
import { logEvent } from '@/platform/measuring/attribution';
import { ChoiceList } from '@/ui/choice/ChoiceList';
import { EmptyList } from '@/ui/illustrations';
import { useParams } from '@/ui/navigation/routes';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { SlidingSearch } from '@/ui/search/SlidingSearch';
import { useThemeStyles } from '@/ui/theme';
import { sendWizardEvent } from '../model/wizardTracking';
import { pickerKind, type PickerRoute } from './pickerKinds';

/** Lets the customer choose one entry of the directory; which list it is follows from the route. */
export default function OptionPicker() {
  const route = useRoute().name as PickerRoute;
  const { value, goBackAction } = useParams<PickerRoute>();
  const { rowsFor, hasSearch, event, parameter, screen_name } = pickerKind(route);
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const directory = useValue(Constants.directory) ?? {};
  const [isSearching, setSearching] = useState(false);
  const [search, setSearch] = useState('');
  const [picked, setPicked] = useState<DirectoryEntry>();

  useBackPress(isSearching, () => setSearching(false));

  const isChosen = (entry: DirectoryEntry) => {
    if (picked) return entry.value === picked.value && entry.title === picked.title;
    return value === (typeof value === 'string' ? entry.title : entry.value);
  };

  const choose = (entry: DirectoryEntry) => {
    // The list is still visible while it closes, and must not take another press.
    if (picked) return;
    setPicked(entry);
    goBackAction(entry);
    navigation.goBack();
    sendWizardEvent(event, { [parameter]: entry.title, screen_name });
    if (route === 'AssignmentType') {
      logEvent('af_content_view', { af_content: entry.title });
    }
  };

  const rows = rowsFor(directory, search);
  const isEmpty = !rows.some(({ option }) => option);
  return (
    <View style={[styles.page, baseStyles.background]}>
      {hasSearch && (
        <SlidingSearch
          navigation={navigation}
          searchDisplay={isSearching}
          onPressSearch={() => setSearching(!isSearching)}
          onChangeText={(_text, typed) => setSearch(typed)}
          cleareInput={setSearch}
        />
      )}
      <View style={[styles.list, isSearching && styles.belowSearch]}>
        {isEmpty ? (
          <EmptyList type="search" resZero />
        ) : (
          <ChoiceList rows={rows} isChosen={isChosen} choose={choose} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1 },
  belowSearch: { marginTop: 58 },
});
