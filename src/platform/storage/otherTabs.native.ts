/** A phone runs the app once. */
export function followOtherTabs(_key: string, _fits: () => Promise<boolean>) {}
