import type { LegendListRef } from '@legendapp/list/react-native';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CountryEntry } from '@/core/profile/countries';
import { ChoiceList } from '@/ui/choice/ChoiceList';
import type { ChoiceRow } from '@/ui/choice/choiceRows';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { EmptyList } from '@/ui/illustrations/EmptyList';
import { useParams } from '@/ui/navigation/routes';
import { SearchBar } from '@/ui/search/SearchBar';
import { useThemeStyles } from '@/ui/theme';
import { searchCountries } from './searchCountries';

const FLAG_WIDTH = 24;

type CodeRow = ChoiceRow<{ title: string; country: CountryEntry }>;

const rowOf = (country: CountryEntry): CodeRow => ({
  key: country.iso2,
  option: { title: `${country.dialCode} - ${country.name}`, country },
});

/** A list of countries with their dial codes, of which one is picked. */
export default function SelectCodeModal() {
  const { items, selectedCode, onGoBack } = useParams<'SelectCodeModal'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const list = useRef<LegendListRef>(null);
  const [search, setSearch] = useState('');

  return (
    <View style={[styles.screen, baseStyles.bgUI8]}>
      <SearchBar
        onChangeText={(text) => {
          setSearch(text);
          void list.current?.scrollToOffset({ offset: 0, animated: false });
        }}
      />
      <ChoiceList
        listRef={list}
        rows={searchCountries(items, search).map(rowOf)}
        isChosen={({ country }) => country.iso2 === selectedCode}
        choose={({ country }) => {
          onGoBack(country);
          navigation.goBack();
        }}
        pictureOf={({ country }) => <CountryFlag code={country.iso2} size={FLAG_WIDTH} />}
        empty={<EmptyList type="search" resZero />}
        foot={bottom}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
