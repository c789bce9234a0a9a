import { useNavigation } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@/platform/flashList';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Country } from '@/core/profile/countries';
import { keyboardDismissMode } from '@/platform/textInput';
import { CountryFlag } from '@/ui/flag/CountryFlag';
import { ListNoItems } from '@/ui/illustrations/ListNoItems';
import { useParams } from '@/ui/navigation/routes';
import { SearchBar } from '@/ui/search/SearchBar';
import { useThemeStyles } from '@/ui/theme';
import { searchCountries } from './searchCountries';
import { SelectItemCard } from './SelectItemCard';

const FLAG_WIDTH = 24;

/** A list of countries with their dial codes, of which one is picked. */
export default function SelectCodeModal() {
  const { items, selectedCode, onGoBack } = useParams<'SelectCodeModal'>();
  const navigation = useNavigation();
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<Country>>(null);
  const [search, setSearch] = useState('');

  const find = (text: string) => {
    setSearch(text);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  const choose = (country: Country) => {
    onGoBack(country);
    navigation.goBack();
  };

  return (
    <View style={[styles.screen, baseStyles.bgUI8]}>
      <SearchBar onChangeText={find} />
      <FlashList
        ref={list}
        data={searchCountries(items, search)}
        keyExtractor={({ iso2 }) => iso2}
        renderItem={({ item }) => (
          <SelectItemCard
            type="full-list"
            text={`${item.dialCode} - ${item.name}`}
            picture={<CountryFlag code={item.iso2} size={FLAG_WIDTH} />}
            isSelected={item.iso2 === selectedCode}
            item={item}
            select={choose}
          />
        )}
        ListEmptyComponent={<ListNoItems type="search" resZero />}
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissMode}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
