import { createContext, useContext } from 'react';

interface SheetAround {
  /** It has a height of its own; others are as high as their content. */
  isFixed: boolean;
}

export const SheetContext = createContext<SheetAround | null>(null);

/** The sheet in which something stands, if any. */
export const useSheetAround = () => useContext(SheetContext);
