import { remoteConfigDefaults } from '@/core/remoteConfigDefaults';
import { remoteValue } from '@/core/remoteValue';

interface DepositTerms {
  /** Dollars. */
  price: number | string;
  /** Where the fee can be paid to. */
  systems: { name: string; email: string }[];
}

/** What an application costs; the built-in terms when the remote ones lack something. */
export function depositTerms(): DepositTerms {
  const terms: Partial<DepositTerms> = remoteValue('applicant_deposit');
  const { price, systems } = terms;
  const isWhole = (typeof price === 'number' || typeof price === 'string') && price !== '';
  return isWhole && Array.isArray(systems)
    ? { price, systems }
    : remoteConfigDefaults.applicant_deposit;
}
