/** The click follows right after the finger has left the button. */
const CLICK_MS = 50;

let isPressing = false;
if (typeof document !== 'undefined') {
  document.addEventListener('pointerdown', () => (isPressing = true), true);
  for (const end of ['pointerup', 'pointercancel']) {
    document.addEventListener(end, () => (isPressing = false), true);
  }
}

/**
 * Calls `act`, which moves things on the screen, as soon as no finger is on it. In a browser a
 * field loses its focus when a button is touched; a button that moved then would not be pressed.
 */
export function afterPress(act: () => void) {
  if (!isPressing) return act();
  document.addEventListener('pointerup', () => setTimeout(act, CLICK_MS), { once: true });
}
