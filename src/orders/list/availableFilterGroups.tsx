import { Constants } from '@/core/constants';
import { translate } from '@/core/texts';
import {
  type FilterChoice,
  type FilterGroup,
  idsOf,
  joinedChoice,
} from '@/ui/filters/filterGroups';
import { type AvailableOrdersFilter } from './availableFilter';
import { budgetOf, budgetRange, inCents, inDollars } from './budget';
import { BudgetFields } from './BudgetFields';

type Titled = 'subjects' | 'types' | 'levels' | 'services';

const optionsOf = (list: Titled) => () =>
  (Constants.directoryValue?.[list] ?? []).map(({ value, title }) => ({ value, text: title }));

/** What the available orders can be filtered by, in the order of the sheet. */
export const availableFilterGroups = (): FilterGroup[] => [
  {
    name: 'filter',
    title: translate('WRITER_FILTERS.ORDERS_TYPE'),
    isSingle: true,
    none: ['all'],
    options: () => [
      { value: 'all', text: translate('ORDERS.ALL') },
      { value: 'saved', text: translate('ORDERS.SAVED') },
      { value: 'invited', text: translate('ORDERS.INVITED') },
      { value: 'hidden', text: translate('ORDERS.HIDDEN') },
    ],
    height: 365,
    badge: ([kind]) => ({ type: 'single', extraBadgeValue: String(kind) }),
  },
  {
    name: 'subject',
    title: translate('WRITER_FILTERS.SUBJECT'),
    options: optionsOf('subjects'),
    isSearched: true,
    height: 620,
  },
  {
    name: 'type',
    title: translate('WRITER_FILTERS.ASSIGNMENT_TYPE'),
    options: optionsOf('types'),
    isSearched: true,
    height: 620,
  },
  {
    name: 'level',
    title: translate('WRITER_FILTERS.EDUCATION_LEVEL'),
    options: optionsOf('levels'),
    height: 390,
  },
  {
    name: 'service',
    title: translate('WRITER_FILTERS.SERVICE'),
    options: optionsOf('services'),
    height: 435,
  },
  {
    name: 'budget',
    title: translate('WRITER_FILTERS.BUDGET'),
    fields: (values, change) => (
      <BudgetFields budget={budgetOf(values)} change={(budget) => change(budgetRange(budget))} />
    ),
    height: 480,
    badge: (values) => {
      const { budget_min, budget_max } = budgetOf(values);
      return { budgetMin: budget_min, budgetMax: budget_max };
    },
  },
];

export function choiceOf(filter: Partial<AvailableOrdersFilter>): FilterChoice {
  const { filter: kind = 'all', subject, type, level, service, budget_min, budget_max } = filter;
  const budget = {
    ...(budget_min && { budget_min }),
    ...(budget_max && { budget_max }),
  };
  return {
    filter: [kind],
    subject: idsOf(subject),
    type: idsOf(type),
    level: idsOf(level),
    service: idsOf(service),
    budget: budgetRange(inDollars(budget)),
  };
}

export function resultOf({ budget = [], ...groups }: FilterChoice) {
  return {
    ...joinedChoice(groups),
    ...inCents(budgetOf(budget)),
  } as unknown as AvailableOrdersFilter;
}
