import { createContext } from 'react';

/** The button of the open step, for whoever needs what the step holds by then. */
export function makeOpenStep() {
  let held: (() => unknown) | undefined;
  return {
    /** Returns how to let it go. */
    hold(save: () => unknown) {
      held = save;
      return () => {
        if (held === save) held = undefined;
      };
    },
    /** Presses the button; tells whether there is one. */
    save() {
      held?.();
      return held !== undefined;
    },
  };
}

export type OpenStep = ReturnType<typeof makeOpenStep>;

export const OpenStepContext = createContext(makeOpenStep());
