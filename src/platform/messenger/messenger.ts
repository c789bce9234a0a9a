import { serviceCalls } from '../measuring/serviceCalls';
import { openDialog } from '../screen/dialog';
import type { MessengerUser, MessengerView } from './messengerUser';

export type { MessengerUser, MessengerView } from './messengerUser';

let visitor = '';
let close: (() => void) | undefined;

export async function identifyMessengerUser(user: MessengerUser) {
  visitor = user.email;
  serviceCalls.push(['messenger', 'user', user.id]);
}

/** Lets somebody write to support who is not signed in. */
export async function enterMessengerAsVisitor() {
  visitor = '';
}

export async function signOutFromMessenger() {
  visitor = '';
}

/** The messenger exists on phones only; the browser shows where it would open, and for whom. */
export async function openMessenger(_view?: MessengerView) {
  if (typeof document === 'undefined') return;
  close?.();
  const who = visitor ? `You are signed in as ${visitor}.` : 'You are writing as a visitor.';
  close = openDialog('Support chat', `The support chat opens here on a phone.\n${who}`, [
    { text: 'Close', style: 'cancel' },
  ]);
}

export async function hideMessenger() {
  close?.();
}

/** Lets the messenger reach its user on this phone with pushes of its own. */
export async function sendMessengerToken(token: string) {
  if (visitor) serviceCalls.push(['messenger', 'push token', token]);
}

export async function messengerUnreadCount() {
  return 0;
}

/** Returns a function that stops listening. */
export function onMessengerUnreadCount(_listener: (count: number) => void) {
  return () => {};
}
