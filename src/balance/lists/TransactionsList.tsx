import { translate } from '@/core/texts';
import { EmptyList } from '@/ui/illustrations';
import { PagedList } from '@/ui/lists/PagedList';
import { useTitle } from '@/ui/navigation/useTitle';
import { useBottomInset } from '@/ui/useBottomInset';
import { TransactionCard } from '../cards/TransactionCard';
import { filterOf } from '../filter/transactionFilter';
import { TransactionTools } from './TransactionTools';
import { useMoneyList } from './useMoneyList';

interface TransactionsListProps {
  /** The screen's title, in place of which "Loading" shows while a filter is applied. */
  title: string;
  /** Cents that are searched for. */
  amount?: number;
}

/** All that came to the balance and went from it. */
export function TransactionsList({ title, amount }: TransactionsListProps) {
  const list = useMoneyList('transactions', amount);
  const { query, isFiltering } = list;
  const bottom = useBottomInset();

  useTitle(isFiltering ? translate('LOADING') : title);

  const isNarrowed = query.amount !== undefined || Object.keys(filterOf(query)).length > 0;
  return (
    <PagedList
      list={list}
      failed="Your transactions could not be loaded"
      contentContainerStyle={{ paddingBottom: 16 + bottom }}
      ListHeaderComponent={<TransactionTools list={list} />}
      renderItem={({ item }) => <TransactionCard item={item} />}
      ListEmptyComponent={
        <EmptyList
          type="transactions"
          text1="TRANSACTION.NO_TRANS"
          text2="TRANSACTION.NO_TRANS2"
          resZero={isNarrowed}
        />
      }
    />
  );
}
