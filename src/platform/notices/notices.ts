import type { LocalNotice, TappedNotice } from './localNotice';

const shown = new Map<Notification, string>();
const listeners = new Set<(notice: TappedNotice) => void>();

/** Posts a notice if the user allows them. A browser's notices have no buttons. */
export async function postNotice({ title, text, subText, group, data, image }: LocalNotice) {
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return;
  const notice = new Notification(title, { body: `${subText}\n${text}`, icon: image });
  shown.set(notice, group);
  notice.onclose = () => shown.delete(notice);
  notice.onclick = () => {
    window.focus();
    notice.close();
    for (const listener of listeners) listener({ data });
  };
}

/**
 * Calls `listener` when a notice is tapped while the app runs. Returns a function that stops it.
 */
export function onNoticeTap(listener: (notice: TappedNotice) => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** No notice can launch the app: a browser removes notices together with their page. */
export function launchNotice(): TappedNotice | undefined {
  return undefined;
}

/** Removes the delivered notices of a group. */
export async function removeNotices(group: string) {
  for (const [notice, of] of shown) if (of === group) notice.close();
}

/** Removes everything of this app that the phone still shows, pushes too. */
export async function removeAllNotices() {
  for (const notice of shown.keys()) notice.close();
}
