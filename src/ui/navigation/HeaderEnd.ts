import { createContext, type ReactNode } from 'react';

type ShowInPlace = (button?: ReactNode) => void;

/** From a screen with buttons at the end of its header: shows another one in their place. */
export const HeaderEnd = createContext<ShowInPlace | undefined>(undefined);
