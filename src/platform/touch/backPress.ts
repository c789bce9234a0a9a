const listeners: (() => void)[] = [];

const dialogOnTop = () => document.querySelector('dialog[open]');
const modalOnTop = () => document.querySelector('[aria-modal=true]');

/** Passes the Escape key to the latest listener. Dialogs handle the key themselves. */
function pressKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || dialogOnTop() || modalOnTop()) return;
  listeners.at(-1)?.();
}

/**
 * Takes over the browser's back button and the Escape key until the returned function is called.
 * Only the latest listener is called.
 */
export function onBackPress(listener: () => void) {
  if (listeners.length === 0) window.addEventListener('keydown', pressKey);
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
    if (listeners.length === 0) window.removeEventListener('keydown', pressKey);
  };
}

/** Closes the dialog on top, or calls the latest listener. Returns false if there is neither. */
function closeTop() {
  const dialog = dialogOnTop();
  if (dialog) dialog.dispatchEvent(new Event('cancel', { cancelable: true }));
  else if (modalOnTop()) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  else if (listeners.length > 0) listeners.at(-1)?.();
  else return false;
  return true;
}

const SPARE = 'spare';

/**
 * The app keeps no history of its pages in the browser. It adds one entry that the back button
 * removes, and a spare one below it for a quick second press. Called again after each page in a
 * frame, as that adds entries above these.
 */
export function catchBackButton() {
  if (history.state !== SPARE) history.pushState(SPARE, '');
  history.pushState(null, '');
}

/**
 * Lets the browser's back button do what a phone's does. `goBack` returns whether there was a page
 * to go back to; without one the button leaves the app.
 */
export function followBackButton(goBack: () => boolean) {
  catchBackButton();
  const ownLength = history.length;
  window.addEventListener('popstate', () => {
    if (closeTop() || goBack()) return catchBackButton();
    // Skips entries that earlier frames have left in the history.
    const ahead = history.state === SPARE ? 1 : 2;
    history.go(ownLength - history.length - 3 + ahead);
    // If the history has no earlier page, the app stays open and needs its entries again.
    setTimeout(catchBackButton, 500);
  });
}
