/** Hears the Escape key, the browser's way of leaving what lies on top; returns the way to stop. */
export function onBackPress(listener: () => void) {
  const press = (event: KeyboardEvent) => {
    // Dialogs above hear the key themselves.
    const covered = document.querySelector('dialog[open], [aria-modal=true]');
    if (event.key === 'Escape' && !event.defaultPrevented && !covered) listener();
  };
  window.addEventListener('keydown', press);
  return () => window.removeEventListener('keydown', press);
}
