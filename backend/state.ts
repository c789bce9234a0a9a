import type { Account } from './account';
import { seedAccounts, type SeedName } from './seed/accounts';

/** The living records. Each family of endpoints keeps its own here. */
export interface State {
  accounts: Account[];
}

export function createState(): State {
  return { accounts: Object.values(seedAccounts()) };
}

export type { SeedName };
