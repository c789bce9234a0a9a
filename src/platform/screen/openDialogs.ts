const listeners = new Set<() => void>();
let open = 0;

/** How many dialogs stand above the pages. */
export const openDialogs = {
  count: () => open,

  change(difference: 1 | -1) {
    open += difference;
    listeners.forEach((listener) => listener());
  },

  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
