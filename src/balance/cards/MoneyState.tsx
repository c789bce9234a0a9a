import { StateBadge } from '@/ui/StateBadge';
import { themeColors, useThemeStyles } from '@/ui/theme';

/** The colors of the states of each kind of record. */
const fills = {
  transaction: { success: 'complete', error: 'cancel' },
  refund: { new: 'crimson', pending: 'yellow', done: 'complete', closed: 'cancel' },
  withdrawal: {
    New: 'purple',
    Pending: 'yellow',
    Processing: 'primary',
    Done: 'complete',
    Closed: 'gray',
  },
  account: { verified: 'complete', unverified: 'purple' },
} as const;

type Fill = 'complete' | 'cancel' | 'crimson' | 'yellow' | 'purple' | 'primary' | 'gray';

interface MoneyStateProps {
  of: keyof typeof fills;
  state: string | null;
  /** The text, unless it is the state itself. */
  title?: string;
}

/** The state of a transaction, a refund, a withdrawal or a payout account. */
export function MoneyState({ of, state, title }: MoneyStateProps) {
  const name = (of === 'refund' ? state?.toLowerCase() : state) ?? '';
  const { colors } = useThemeStyles();
  const known: Partial<Record<string, Fill>> = fills[of];
  const fill = (Object.hasOwn(known, name) && known[name]) || 'yellow';
  const shades = { ...colors, crimson: themeColors.CrimsonDefault, gray: themeColors.gray };
  return <StateBadge state={state} title={title} fill={shades[fill]} />;
}
