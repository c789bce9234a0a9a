import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { useUser } from '@/core/contexts/user';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FadedFoot } from '@/ui/FadedFoot';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { ListPages } from '@/ui/pager/ListPages';
import { SlidingSearch } from '@/ui/search/SlidingSearch';
import { useThemeStyles } from '@/ui/theme';
import { BalanceHeader } from './BalanceHeader';
import { balancePages } from './balancePages';
import { openDeposit } from './openDeposit';
import { searchedCents } from './searchedCents';

const SEARCH_HEIGHT = 56;

/** The balance and the lists of money that belong to the user's role. */
export default function BalanceScreen() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const { baseStyles } = useThemeStyles();
  const { role = 'customer' } = useUser();
  const [page, setPage] = useState(0);
  const [search, setSearch] = useState('');
  const [isSearching, setSearching] = useState(false);
  const [isLowered, setLowered] = useState(false);

  const title = translate(
    name === 'UserBalanceScreen' ? 'ADD_FUNDS.BALANCE' : 'TRANSACTION.BALANCE',
  );
  useBackPress(isSearching, () => setSearching(false));
  const open = (next: number) => {
    // Each list has a search of its own.
    setSearching(false);
    setSearch('');
    setPage(next);
  };
  const pages = balancePages[role].map(({ text, List, status }, index) => ({
    status,
    text: translate(text),
    list: <List title={title} amount={index === page ? searchedCents(search) : undefined} />,
  }));

  return (
    <View style={[styles.screen, baseStyles.background]}>
      {role !== 'applicant' && (
        <SlidingSearch
          navigation={navigation}
          placeholder="Search by amount"
          keyboardType={Billing.amountKeyboardType}
          searchDisplay={isSearching}
          onPressSearch={() => setSearching(!isSearching)}
          onChangeText={(_, typed) => setSearch(typed)}
          cleareInput={setSearch}
          moveDown={setLowered}
        />
      )}
      <View style={isLowered && { paddingTop: SEARCH_HEIGHT }}>
        <BalanceHeader />
      </View>
      <ListPages pages={pages} page={page} open={open} />
      {role === 'customer' && page === 0 && (
        <FadedFoot>
          <Button
            size={48}
            color="primary"
            txt={translate('PAYMENT_BAR.ADD_FUNDS')}
            pressed={() => openDeposit(navigation.isFocused)}
          />
        </FadedFoot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
