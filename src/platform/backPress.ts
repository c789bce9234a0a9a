/** Hears the Escape key, the browser's way of leaving what lies on top; returns the way to stop. */
export function onBackPress(listener: () => void) {
  const press = (event: KeyboardEvent) => {
    const inDialog = event.target instanceof Element && event.target.closest('dialog');
    if (event.key === 'Escape' && !event.defaultPrevented && !inDialog) listener();
  };
  window.addEventListener('keydown', press);
  return () => window.removeEventListener('keydown', press);
}
