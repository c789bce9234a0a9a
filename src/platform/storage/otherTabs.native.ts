/** A phone has no other tabs. */
export function followOtherTabs(_key: string, _fits: () => Promise<boolean>) {}
