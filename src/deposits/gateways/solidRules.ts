import type { SolidDepositStatus } from '@/core/records/billing';
import type { PageEnds } from '../payment/pageEnds';
import type { GatewayRules } from '../payment/Payment';

/**
 * What follows a status check: the end is reported to the server ("done", "error"), the user signs
 * on the gateway's page, the status is checked again, or the deposit is shown as pending.
 */
type Verdict = 'done' | 'error' | 'sign' | 'again' | 'pending';

type Line = readonly [finding: SolidDepositStatus['state'] | 'resign_url', verdict: Verdict];

const paid: Line = ['success', 'done'];
const started: Line = ['new', 'done'];
const failed: Line = ['error', 'error'];
const running: Line = ['processing', 'again'];
const unsigned: Line = ['resign_url', 'sign'];

interface Check {
  /** The first line that fits counts. */
  lines: readonly Line[];
  otherwise: Verdict;
}

interface Polling extends Check {
  /** Whether there is a pause before the first check, too. */
  waits: boolean;
  checks: number;
  everyMs: number;
}

export interface SolidRules extends GatewayRules {
  first: Check;
  polling: Polling;
  /** The pause between checks after a failed first one. */
  afterFailureMs: number;
}

const cardEnds: PageEnds = [
  [['done.html', 'status=approved'], 'done'],
  [['cancel.html', 'status=declined'], 'cancel'],
];
const walletEnds: PageEnds = [...cardEnds, [['/status/'], 'done']];

const cardPolling: Polling = {
  lines: [unsigned, paid, failed],
  otherwise: 'again',
  waits: true,
  checks: 3,
  everyMs: 3000,
};
const walletFirst: Check = { lines: [unsigned, paid, started, failed], otherwise: 'pending' };

/** The server settles the phone wallets through the same gateway. */
export const solidRules = {
  card: {
    gateway: 'solid',
    ends: cardEnds,
    restMs: 2000,
    noRetryWhen: ['late', 'lost'],
    first: { lines: [paid, failed, running, unsigned], otherwise: 'again' },
    polling: cardPolling,
    afterFailureMs: 2000,
  },
  applePay: {
    gateway: 'solid',
    ends: walletEnds,
    refused: 'error',
    first: walletFirst,
    polling: { ...walletFirst, otherwise: 'again', waits: false, checks: 6, everyMs: 3000 },
    afterFailureMs: 3000,
    countedAs: 'apple_pay',
  },
  googlePay: {
    gateway: 'solid',
    ends: walletEnds,
    refused: 'error',
    first: walletFirst,
    polling: cardPolling,
    afterFailureMs: 2000,
    countedAs: 'google_pay',
  },
} satisfies Record<string, SolidRules>;

export function verdictOf(
  { lines, otherwise }: Check,
  { state, data }: SolidDepositStatus,
): Verdict {
  const fits = ([finding]: Line) =>
    finding === 'resign_url' ? Boolean(data?.resign_url) : finding === state;
  return lines.find(fits)?.[1] ?? otherwise;
}
