import { remoteConfigDefaults } from '@/core/settings/remoteConfigDefaults';
import { remoteValue } from '@/core/settings/remoteValue';

interface DepositTerms {
  /** Dollars. */
  price: number | string;
  /** Where the fee can be paid to. */
  systems: { name: string; email: string }[];
}

function isWhole({ price, systems }: Partial<DepositTerms>) {
  const hasPrice = typeof price === 'number' || (typeof price === 'string' && price !== '');
  return (
    hasPrice && Array.isArray(systems) && systems.every((system) => system?.name && system.email)
  );
}

/** What an application costs; the built-in terms when the remote ones lack something. */
export function depositTerms(): DepositTerms {
  const terms: DepositTerms = remoteValue('applicant_deposit');
  return isWhole(terms) ? terms : remoteConfigDefaults.applicant_deposit;
}
