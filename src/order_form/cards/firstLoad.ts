import { createContext } from 'react';

/** The first cards of the form stand still; those that come later slide in. */
export function makeFirstLoad() {
  let isOn = true;
  return {
    isOn: () => isOn,
    end: () => {
      isOn = false;
    },
  };
}

export const FirstLoadContext = createContext(makeFirstLoad());
