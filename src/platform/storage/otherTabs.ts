/** Reloads the page if another tab has changed the text of `key` and `fits` resolves to false. */
export function followOtherTabs(key: string, fits: () => Promise<boolean>) {
  window.addEventListener('storage', (change) => {
    if (change.key === key) void fits().then((isRight) => isRight || location.reload());
  });
}
