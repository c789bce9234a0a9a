import { Billing } from '../../billing';
import { translate } from '../../texts';
import type { StartedContract } from './hireBy';

/** The message after a hire. It names the price if the writer has changed it meanwhile. */
export function startedText({ total }: StartedContract, agreed?: number) {
  const started = `${translate('ORDER_BIDDING_ITEM.YOUR_CONTRACT_STARTED')}.`;
  if (total === undefined || agreed === undefined || total === agreed) return started;
  const [paid, expected] = [total, agreed].map(Billing.inDollars);
  return `${started} The writer changed the price while you were hiring: the contract costs ${paid}, not ${expected}.`;
}
