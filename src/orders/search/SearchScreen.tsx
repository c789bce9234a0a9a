import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/core/isIOS';
import { EmptyList } from '@/ui/illustrations';
import { useParams } from '@/ui/navigation/routes';
import { normalizeText } from '@/ui/search/normalizeText';
import { SearchBar } from '@/ui/search/SearchBar';
import { useThemeStyles } from '@/ui/theme';
import { SearchResults } from './SearchResults';

const TYPING_PAUSE_MS = 1000;

/** Finds orders, writers or the bids of an order, in the list that it was opened from. */
export default function SearchScreen() {
  const navigation = useNavigation();
  const params = useParams<'SearchScreen'>();
  const { baseStyles } = useThemeStyles();
  const { top } = useSafeAreaInsets();
  const [search, setSearch] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = (text: string) => {
    clearTimeout(timer.current);
    if (text === '') setSearch('');
    else timer.current = setTimeout(() => setSearch(normalizeText(text)), TYPING_PAUSE_MS);
  };

  const isOrders = params.type === 'orders';
  return (
    <View style={[styles.page, baseStyles.background]}>
      {/* On iOS the screen is a sheet below the status bar. */}
      <View style={[baseStyles.bgUI7, { paddingTop: isIOS ? 0 : top }]}>
        <View style={[baseStyles.bgUI3, styles.grabber]} />
        <SearchBar onChangeText={change} leave={navigation.goBack} />
      </View>
      {search ? (
        <SearchResults key={search} params={params} search={search} />
      ) : (
        <View>
          <EmptyList
            type="search"
            text1={isOrders ? 'SEARCH_SCREEN.ORDERS_P1' : 'SEARCH_SCREEN.WRITERS_P1'}
            text2={isOrders ? 'SEARCH_SCREEN.ORDERS_P2' : undefined}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  grabber: { alignSelf: 'center', width: 56, height: 4, marginTop: 8, borderRadius: 2 },
});
