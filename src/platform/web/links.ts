import { serverOrigin } from '../settings/serverOrigin';
import { onOutside } from './outside';

const OPENABLE = /^(https?|mailto|tel):/;
const STORE = /^market:\/\//;

/** The address that opened the app. */
export async function initialLink(): Promise<string | null> {
  return globalThis.location?.href ?? null;
}

/**
 * Calls `listener` with each link that opens while the app runs. Returns a function that stops it.
 */
export function onLink(listener: (url: string) => void) {
  return onOutside('link', listener);
}

/** Whether anything here can open the address. */
export async function canOpenUrl(url: string) {
  return OPENABLE.test(url) || STORE.test(url);
}

/** Rejects when nothing can open the address. */
export async function openUrl(url: string) {
  if (!(await canOpenUrl(url))) throw new Error(`Nothing opens ${url}`);
  window.open(url.replace(STORE, 'https://play.google.com/store/apps/'), '_blank', 'noopener');
}

/** For pages that the phone would hand back to this app if it were asked to open them. */
export async function openInBrowser(url: string) {
  // The page that the app itself runs in is open already.
  if (url === globalThis.location?.href) return;
  // Pages of the local server send a link back to the app, to the origin in their window's name.
  if (serverOrigin && url.startsWith(`${serverOrigin}/`)) window.open(url, location.origin);
  else await openUrl(url);
}

export async function openMailInbox() {
  await openUrl('mailto:');
}

/** A browser has no settings page for one app. */
export async function openSettings() {}
