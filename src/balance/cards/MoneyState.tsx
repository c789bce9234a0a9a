import { StateBadge } from '@/ui/StateBadge';
import type { TextTone } from '@/ui/text/textLook';
import { themeColors } from '@/ui/theme';

interface Look {
  fill: string;
  tone?: TextTone;
}

const green: Look = { fill: themeColors.btnCompleteLight };
const red: Look = { fill: themeColors.btnCancelLight };
const yellow: Look = { fill: themeColors.yellowLight, tone: 'onYellow' };

/** The colour of each state, by what stands in it. */
const looks = {
  transaction: { success: green, error: red },
  refund: { new: { fill: themeColors.CrimsonDefault }, pending: yellow, done: green, closed: red },
  withdrawal: {
    New: { fill: themeColors.purpleLight },
    Pending: yellow,
    Processing: { fill: themeColors.primary },
    Done: green,
    Closed: { fill: themeColors.gray },
  },
  account: { verified: green, unverified: { fill: themeColors.purpleLight } },
} satisfies Record<string, Record<string, Look>>;

interface MoneyStateProps {
  of: keyof typeof looks;
  state: string;
  /** What it says, unless that is the state itself. */
  title?: string;
}

/** How a transaction, a refund, a withdrawal or a payout account stands. */
export function MoneyState({ of, state, title }: MoneyStateProps) {
  const name = of === 'refund' ? state.toLowerCase() : state;
  const known: Record<string, Look> = looks[of];
  const look = Object.hasOwn(known, name) ? known[name] : yellow;
  return <StateBadge state={state} title={title} {...look} />;
}
