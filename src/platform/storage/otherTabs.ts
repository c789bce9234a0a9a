/** Loads the app anew when another tab has changed this text so that the tab does not fit it. */
export function followOtherTabs(key: string, fits: () => Promise<boolean>) {
  window.addEventListener('storage', (change) => {
    if (change.key === key) void fits().then((isRight) => isRight || location.reload());
  });
}
