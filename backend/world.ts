import type { Account } from './account';
import type { Faults } from './faults';
import type { Sessions } from './sessions';
import type { State } from './state';
import type { StreamHub } from './streamHub';

/** An e-mail or a text message that the server "sent". */
export interface Mail {
  to: string;
  subject: string;
  link?: string;
  code?: string;
}

/** What every family of endpoints works with. */
export interface World {
  readonly state: State;
  readonly origin: string;
  sessions: Sessions;
  stream: StreamHub;
  faults: Faults;
  mails: Mail[];
}

export function accountById(world: World, id: number): Account | undefined {
  return world.state.accounts.find((account) => account.user.id === id);
}

export function accountByEmail(world: World, email: string): Account | undefined {
  const wanted = email.trim().toLowerCase();
  return world.state.accounts.find(({ user }) => user.email.toLowerCase() === wanted);
}
