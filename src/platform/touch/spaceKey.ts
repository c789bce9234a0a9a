const CONTROLS = '[role=checkbox], [role=radio], [role=tab], [role=menuitem]';

/** Makes the space bar press controls for which React Native Web only handles the Enter key. */
export function followSpaceKey() {
  document.addEventListener('keydown', (event) => {
    const { key, repeat, target } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(CONTROLS)) return;
    event.preventDefault();
    if (!repeat) target.click();
  });
}
