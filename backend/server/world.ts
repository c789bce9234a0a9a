import type { Account } from '../records/account';
import type { ChatHub } from './chatHub';
import type { Faults } from './faults';
import type { FileStore } from './fileStore';
import { notFound } from './refusal';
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

/** What all endpoints share. */
export interface World {
  state: State;
  /** The address of this server. */
  origin: string;
  sessions: Sessions;
  stream: StreamHub;
  chatSockets: ChatHub;
  faults: Faults;
  mails: Mail[];
  files: FileStore;
  /** Addresses of the app, for the phones of the development page. */
  phones: string[];
  /** Starts over with the seeded records; everybody is signed out. */
  reset(): void;
}

export function accountById(world: World, id: number): Account | undefined {
  return world.state.accounts.find((account) => account.user.id === id);
}

export function accountByEmail(world: World, email: string): Account | undefined {
  const wanted = email.trim().toLowerCase();
  return world.state.accounts.find(({ user }) => user.email.toLowerCase() === wanted);
}

/** Whether the user has the app open. Some seeded users always have. */
export const isOnline = ({ stream }: World, { user, profile }: Account): boolean =>
  stream.connections(user.id) > 0 || profile.is_online === true;

/**
 * Signs a user out on one device, or on all. Their sockets are closed, and signed-in devices
 * reconnect.
 */
export function endSessions(world: World, { user }: Account, sessionKey?: string): void {
  const own = world.sessions.of(user.id);
  for (const { key } of own) if (!sessionKey || key === sessionKey) world.sessions.end(key);
  world.stream.drop(user.id);
  world.chatSockets.drop(user.id);
}

/** The record that the id in a path names. */
export function byId<Row extends { id: number }>(rows: Row[], params: unknown, what: string): Row {
  const { id } = params as { id?: string };
  return rows.find((row) => String(row.id) === id) ?? notFound(what);
}
