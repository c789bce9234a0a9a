import { StateBadge } from '@/ui/StateBadge';
import { themeColors } from '@/ui/theme';

const green = themeColors.btnCompleteLight;
const red = themeColors.btnCancelLight;
const yellow = themeColors.yellowLight;
const purple = themeColors.purpleLight;

/** The colours of the states of each kind of record. */
const fills = {
  transaction: { success: green, error: red },
  refund: { new: themeColors.CrimsonDefault, pending: yellow, done: green, closed: red },
  withdrawal: {
    New: purple,
    Pending: yellow,
    Processing: themeColors.primary,
    Done: green,
    Closed: themeColors.gray,
  },
  account: { verified: green, unverified: purple },
} satisfies Record<string, Record<string, string>>;

interface MoneyStateProps {
  of: keyof typeof fills;
  state: string | null;
  /** The text, unless it is the state itself. */
  title?: string;
}

/** How a transaction, a refund, a withdrawal or a payout account stands. */
export function MoneyState({ of, state, title }: MoneyStateProps) {
  const name = (of === 'refund' ? state?.toLowerCase() : state) ?? '';
  const known: Record<string, string> = fills[of];
  const fill = Object.hasOwn(known, name) ? known[name] : yellow;
  return <StateBadge state={state} title={title} fill={fill} />;
}
