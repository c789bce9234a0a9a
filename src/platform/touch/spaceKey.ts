const CONTROLS = '[role=checkbox], [role=radio], [role=tab], [role=menuitem]';

/** Lets the space bar press what a browser's toolkit leaves to the Enter key alone. */
export function followSpaceKey() {
  document.addEventListener('keydown', (event) => {
    const { key, repeat, target } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(CONTROLS)) return;
    event.preventDefault();
    if (!repeat) target.click();
  });
}
