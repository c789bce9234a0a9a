const listeners: (() => void)[] = [];

const dialogOnTop = () => document.querySelector('dialog[open]');
const modalOnTop = () => document.querySelector('[aria-modal=true]');

/** Dialogs hear the key themselves. */
function pressKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || dialogOnTop() || modalOnTop()) return;
  listeners.at(-1)?.();
}

/**
 * Takes over the ways back, the browser's button and the Escape key, until the returned function is
 * called. The latest listener comes first.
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

/** Closes what lies above the pages. */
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
 * The app keeps no history of its pages in the browser. An entry of its own on top catches the back
 * button, and a spare one below it a second quick press. Pages in a frame add entries above these,
 * so they are added again after each.
 */
export function catchBackButton() {
  if (history.state !== SPARE) history.pushState(SPARE, '');
  history.pushState(null, '');
}

/**
 * Lets the browser's back button do what a phone's does. `goBack` tells whether there was a page to
 * go back to; without one the button leaves the app.
 */
export function followBackButton(goBack: () => boolean) {
  catchBackButton();
  const ownLength = history.length;
  window.addEventListener('popstate', () => {
    if (closeTop() || goBack()) return catchBackButton();
    // Skips entries that earlier frames have left in the history.
    const ahead = history.state === SPARE ? 1 : 2;
    history.go(ownLength - history.length - 3 + ahead);
    // Without an earlier page in the browser's history, the app stays open.
    setTimeout(catchBackButton, 500);
  });
}
