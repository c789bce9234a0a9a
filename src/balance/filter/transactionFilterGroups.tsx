import { translate } from '@/core/texts';
import { type FilterChoice, type FilterGroup, joinedChoice } from '@/ui/filters/filterGroups';
import { DayFields } from './DayFields';
import { daysOf, dayValues, isBackwards } from './days';
import type { TransactionFilter } from './transactionFilter';

/** New transactions count as pending. */
const PENDING = 'new,pending';

const typesOfWriter = () => [
  { value: 'debit', text: translate('TRANSACTION_FILTER.DEBIT') },
  { value: 'credit', text: translate('TRANSACTION_FILTER.CREDIT') },
  { value: 'withdraw', text: translate('TRANSACTION_FILTER.WITHDRAW') },
];
const typesOfCustomer = () => [
  { value: 'debit', text: translate('TRANSACTION_FILTER.DEBIT') },
  { value: 'credit', text: translate('TRANSACTION_FILTER.CREDIT') },
  { value: 'deposit', text: translate('TRANSACTION_FILTER.DEPOSIT') },
  { value: 'chargeback', text: translate('TRANSACTION_FILTER.CHARGEBACK') },
  { value: 'refund', text: translate('TRANSACTION_FILTER.REFUND') },
];

/** What transactions can be filtered by, in the order of the sheet. */
export const transactionFilterGroups = (isWriter: boolean): FilterGroup[] => [
  {
    name: 'state',
    title: translate('TRANSACTION_FILTER.STATE'),
    options: () => [
      { value: PENDING, text: translate('TRANSACTION_FILTER.PENDING') },
      { value: 'success', text: translate('TRANSACTION_FILTER.SUCCESS') },
      { value: 'error', text: translate('TRANSACTION_FILTER.ERROR') },
    ],
    height: 305,
  },
  {
    name: 'transaction_type',
    title: translate('TRANSACTION_FILTER.TYPE'),
    options: isWriter ? typesOfWriter : typesOfCustomer,
    height: isWriter ? 300 : 395,
  },
  {
    name: 'date',
    title: translate('TRANSACTION_FILTER.DATE'),
    fields: (values, change) => (
      <DayFields days={daysOf(values)} change={(days) => change(dayValues(days))} />
    ),
    problem: (values) => (isBackwards(daysOf(values)) ? 'Incorrect date' : undefined),
    height: 265,
  },
];

/** The values of the sheet's groups for the filter in force. */
export function choiceOf({ state, transaction_type, ...days }: TransactionFilter): FilterChoice {
  const states = state?.split(',') ?? [];
  return {
    state: [
      ...(states.includes('pending') ? [PENDING] : []),
      ...states.filter((value) => value === 'success' || value === 'error'),
    ],
    transaction_type: transaction_type?.split(',') ?? [],
    date: dayValues(days),
  };
}

export const resultOf = ({ date = [], ...groups }: FilterChoice): TransactionFilter => ({
  ...joinedChoice(groups),
  ...daysOf(date),
});
